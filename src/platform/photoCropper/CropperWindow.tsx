import type { PropsWithChildren } from 'react';
import { Modal } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

export type CropperWindowProps = PropsWithChildren<{ onClose: () => void }>;

export const CropperWindow = ({ onClose, children }: CropperWindowProps) => (
  <Modal
    animationType="slide"
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={onClose}
  >
    <GestureHandlerRootView style={{ flex: 1 }}>{children}</GestureHandlerRootView>
  </Modal>
);
