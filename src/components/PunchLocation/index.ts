export { PunchLocation } from './PunchLocation';
