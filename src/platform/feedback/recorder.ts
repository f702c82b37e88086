import { offerControls } from '../controls';
import type { FeedbackControls } from './types';

const MAX_PLAYED = 100;

const played: FeedbackControls['played'] = [];

export function record(name: FeedbackControls['played'][number]) {
  played.push(name);
  if (played.length > MAX_PLAYED) played.shift();
}

offerControls('feedback', { played });
