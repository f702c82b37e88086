import { offerControls } from '../controls';

export const awake = new Set<string>();

offerControls('screen', { awake });
