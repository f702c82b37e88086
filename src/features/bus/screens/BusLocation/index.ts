export { BusLocation } from './BusLocation';
