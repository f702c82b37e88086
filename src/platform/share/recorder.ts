import { offerControls } from '../controls';

const shared: string[] = [];

export const record = (url: string) => void shared.push(url);

offerControls('share', { shared });
