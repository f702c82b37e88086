import { useEffect, useEffectEvent, type PropsWithChildren } from 'react';
import { View } from 'react-native';
import { onBackKey } from '@/platform/backKey';

type ModalWindowProps = PropsWithChildren<{
  visible?: boolean;
  onShow?: () => void;
  onDismiss?: () => void;
  onRequestClose?: () => void;
  testID?: string;
}>;

/**
 * Stands in for the system's window, which reports when it has come up and when it has gone, and gets
 * the back key while it is there.
 */
export default function ModalWindow(props: ModalWindowProps) {
  const { visible = true, onShow, onDismiss, onRequestClose, testID, children } = props;
  const reportShown = useEffectEvent(() => onShow?.());
  const reportGone = useEffectEvent(() => onDismiss?.());
  const reportBackKey = useEffectEvent(() => onRequestClose?.());
  useEffect(() => {
    if (!visible) return undefined;
    reportShown();
    const stop = onBackKey(() => {
      reportBackKey();
      return true;
    });
    return () => {
      stop();
      reportGone();
    };
  }, [visible]);
  return visible && <View testID={testID}>{children}</View>;
}
