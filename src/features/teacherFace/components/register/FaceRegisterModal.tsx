import { FaceOverlay } from '../overlay/FaceOverlay';
import { FaceRegisterCore } from './FaceRegisterCore';

interface FaceRegisterModalProps {
  show: boolean;
  onClose: () => void;
  /** The teacher's faces have changed. */
  onReload: () => void;
}

export const FaceRegisterModal = ({ show, ...props }: FaceRegisterModalProps) => (
  <FaceOverlay show={show}>
    <FaceRegisterCore {...props} />
  </FaceOverlay>
);
