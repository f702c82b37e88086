import { FaceOverlay } from '@/features/teacherFace';
import { FacePunchCore } from './FacePunchCore';

interface FacePunchProps {
  show: boolean;
  onClose: () => void;
}

/** Lets staff punch by showing their face. */
export const FacePunch = ({ show, onClose }: FacePunchProps) => (
  <FaceOverlay show={show} width="92%">
    <FacePunchCore onClose={onClose} />
  </FaceOverlay>
);
