import { connected } from './standIn';

const follow = () => connected.set(navigator.onLine);

window.addEventListener('online', follow);
window.addEventListener('offline', follow);
follow();

export { network } from './standIn';
