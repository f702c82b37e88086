import { offerControls } from '../controls';
import { createPickerStandIn } from '../pickFailure';
import type { PickedDocument } from './types';

const standIn = createPickerStandIn<PickedDocument>();
offerControls('documents', standIn.controls);

export const takeAnswer = standIn.take;
