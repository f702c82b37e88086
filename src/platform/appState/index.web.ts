import { state } from './standIn';

const follow = () => state.set(document.visibilityState === 'visible' ? 'active' : 'background');

document.addEventListener('visibilitychange', follow);
follow();

export { appState } from './standIn';
