export { network } from './standIn';
