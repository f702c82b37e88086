export { formatTimeRange } from './formatTimeRange';
