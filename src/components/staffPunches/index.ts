export { getPunchColumns } from './punchColumns';
export { PunchLocation } from './PunchLocation';
