export { getKidBuses } from './api';
export { useLocationPermission } from './sharing/useLocationPermission';
