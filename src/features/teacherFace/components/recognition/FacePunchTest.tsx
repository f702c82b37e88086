import { FacePunchStep } from '../../types';
import { FaceOverlay } from '../overlay/FaceOverlay';
import { Footer } from '../overlay/Footer';
import { Header } from '../overlay/Header';
import { FaceTestCamera } from './FaceTestCamera';

interface FacePunchTestProps {
  show: boolean;
  onClose: () => void;
}

/** Tries whether a registered face is recognised. */
export const FacePunchTest = ({ show, onClose }: FacePunchTestProps) => (
  <FaceOverlay show={show}>
    <Header onClose={onClose} />
    <FaceTestCamera />
    <Footer onClose={onClose} step={FacePunchStep.FaceDetect} />
  </FaceOverlay>
);
