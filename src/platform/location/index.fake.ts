export { standIn as location } from './standIn';
export * from './types';
