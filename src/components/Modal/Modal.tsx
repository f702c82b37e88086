import { Modal as PlatformModal } from 'react-native';
import { isIos } from '@/core/appInfo';
import type { ModalProps } from './types';
import { useIsOnShow } from './useIsOnShow';
import { useOpenCloseOrder } from './useOpenCloseOrder';

const allOrientations: ModalProps['supportedOrientations'] = [
  'portrait',
  'portrait-upside-down',
  'landscape',
  'landscape-left',
  'landscape-right',
];

export function Modal({ visible: isWanted = false, onShow, onDismiss, ...props }: ModalProps) {
  const isOnShow = useIsOnShow();
  const visible = isWanted === true && isOnShow;
  const order = useOpenCloseOrder(visible);
  return (
    <PlatformModal
      supportedOrientations={allOrientations}
      visible={isIos ? order.isShown : visible}
      onShow={() => {
        order.setHasShown(true);
        onShow?.();
      }}
      onDismiss={() => {
        order.setHasShown(false);
        onDismiss?.();
      }}
      {...props}
    />
  );
}
