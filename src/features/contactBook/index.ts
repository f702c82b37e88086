export { formatTimeRange } from './rules/formatTimeRange';
