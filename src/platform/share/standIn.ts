import { offerControls } from '../controls';

const urls: string[] = [];
offerControls('share', { urls });

export const record = (url: string) => void urls.push(url);
