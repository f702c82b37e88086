import { offerControls } from '../controls';
import { createPickerStandIn } from '../pickFailure';
import type { DevicePhoto } from './types';

const standIn = createPickerStandIn<DevicePhoto>();
offerControls('photos', standIn.controls);

export const takeAnswer = standIn.take;
