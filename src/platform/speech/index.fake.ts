export { standIn as speech } from './standIn';
export { speechErrors } from './types';
