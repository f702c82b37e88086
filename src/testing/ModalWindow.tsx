import { useEffect, useEffectEvent, type PropsWithChildren } from 'react';
import { View } from 'react-native';

type ModalWindowProps = PropsWithChildren<{
  visible?: boolean;
  onShow?: () => void;
  onDismiss?: () => void;
  testID?: string;
}>;

/** Stands in for the system's window, which reports when it has come up and when it has gone. */
export default function ModalWindow(props: ModalWindowProps) {
  const { visible = true, onShow, onDismiss, testID, children } = props;
  const reportShown = useEffectEvent(() => onShow?.());
  const reportGone = useEffectEvent(() => onDismiss?.());
  useEffect(() => {
    if (!visible) return undefined;
    reportShown();
    return () => reportGone();
  }, [visible]);
  return visible && <View testID={testID}>{children}</View>;
}
