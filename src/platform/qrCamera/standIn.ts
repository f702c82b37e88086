import { offerControls } from '../controls';
import type { QrCameraProps } from './types';

/** A camera that sees what a test shows it. */
export const standIn: { shown?: QrCameraProps; exists: boolean } = { exists: true };

offerControls('qrCamera', {
  props: () => standIn.shown,
  setExists(exists) {
    standIn.exists = exists;
  },
});
