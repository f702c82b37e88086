export { getKidBuses } from './api';
