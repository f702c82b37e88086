export { DeviceMap } from './DeviceMap';
export { DeviceMarker } from './DeviceMarker';
