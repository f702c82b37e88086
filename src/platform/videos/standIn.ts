import { offerControls } from '../controls';
import { createPickerStandIn } from '../pickFailure';
import type { DeviceVideo } from './types';

const standIn = createPickerStandIn<DeviceVideo>();
offerControls('videos', standIn.controls);

export const takeAnswer = standIn.take;
