export { BusSelector } from './components/BusSelector';
export { useLocationPermission } from './sharing/device/useLocationPermission';
