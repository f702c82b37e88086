export { AlertHost } from './AlertHost';
export { alert } from './standIn';
