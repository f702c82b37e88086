import type { ComponentProps } from 'react';
import { Modal as PlatformModal } from 'react-native';
import { isIos } from '@/core/appInfo';
import { useOpenCloseOrder } from './useOpenCloseOrder';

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
