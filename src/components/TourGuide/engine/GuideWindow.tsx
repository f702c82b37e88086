import { FullWindowOverlay } from 'react-native-screens';
import { Modal } from '@/components/Modal';
import { isIos } from '@/core/appInfo';
import type { GuideWindowProps } from './types';

/** Lies above everything, open dialogs included. */
export function GuideWindow({ isBehindStatusBar, onClose, children }: GuideWindowProps) {
  if (isIos) {
    return <FullWindowOverlay>{children}</FullWindowOverlay>;
  }
  return (
    <Modal
      transparent
      visible
      animationType="fade"
      navigationBarTranslucent={isBehindStatusBar}
      statusBarTranslucent={isBehindStatusBar}
      onRequestClose={onClose}
    >
      {children}
    </Modal>
  );
}
