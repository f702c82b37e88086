import type { ComponentProps } from 'react';
import type { Modal } from 'react-native';

export interface ModalProps extends Omit<
  ComponentProps<typeof Modal>,
  'onShow' | 'onRequestClose'
> {
  onShow?: () => void;
  /** The back key of a phone; the escape key and the back button of a browser. */
  onRequestClose?: () => void;
}
