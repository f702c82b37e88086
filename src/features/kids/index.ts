export { KidDetailType } from './types';
