export { Authenticated } from './Authenticated';
