import { AppState } from 'react-native';
import type { AppStateName, AppStateSource } from './types';

const nameOf = (state?: string | null): AppStateName =>
  state === 'active' || state === 'background' ? state : 'inactive';

export const appState: AppStateSource = {
  current: () => nameOf(AppState.currentState),
  subscribe(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(nameOf(state)));
    return () => subscription.remove();
  },
};
