import { useEffect } from 'react';
import { Modal as PlatformModal } from 'react-native';
import { isIos } from '@/core/appInfo';
import type { ModalProps } from './types';
import { useOpenCloseOrder } from './useOpenCloseOrder';
import { openWindows } from './windows';

const allOrientations: ModalProps['supportedOrientations'] = [
  'portrait',
  'portrait-upside-down',
  'landscape',
  'landscape-left',
  'landscape-right',
];

export function Modal({ visible = false, onShow, onDismiss, ...props }: ModalProps) {
  const order = useOpenCloseOrder(visible === true);
  useEffect(() => (visible === true ? openWindows.add() : undefined), [visible]);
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
