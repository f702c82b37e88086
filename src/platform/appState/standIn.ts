import { offerControls } from '../controls';
import { createWatched } from '../listeners';
import type { AppStateName, AppStateSource } from './types';

export const state = createWatched<AppStateName>('active');

export const appState: AppStateSource = { current: state.get, subscribe: state.subscribe };

offerControls('appState', { set: state.set });
