export { Bus } from './Bus';
