import { useState, type ComponentProps } from 'react';
import { Modal as PlatformModal } from 'react-native';
import { isIos } from '@/core/appInfo';

export type ModalProps = ComponentProps<typeof PlatformModal>;

const allOrientations: ModalProps['supportedOrientations'] = [
  'portrait',
  'portrait-upside-down',
  'landscape',
  'landscape-left',
  'landscape-right',
];

export function Modal({ visible = false, onShow, onDismiss, ...props }: ModalProps) {
  const order = useOpenCloseOrder(visible === true);
  return (
    <PlatformModal
      supportedOrientations={allOrientations}
      visible={isIos ? order.isShown : visible}
      onShow={(event) => {
        order.setHasShown(true);
        void onShow?.(event);
      }}
      onDismiss={() => {
        order.setHasShown(false);
        onDismiss?.();
      }}
      {...props}
    />
  );
}

/**
 * iOS loses a window that is closed before it has come up, or opened before the last one has gone.
 * So each wish waits for the report of the one before.
 */
function useOpenCloseOrder(isWanted: boolean) {
  const [hasShown, setHasShown] = useState(false);
  const [isShown, setIsShown] = useState(isWanted);
  if (hasShown !== isWanted && isShown !== isWanted) setIsShown(isWanted);
  return { isShown, setHasShown };
}
