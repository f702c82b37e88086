export { alert } from './standIn';

export const AlertHost = () => null;
