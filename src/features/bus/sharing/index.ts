export { BusSharingBtn } from './BusSharingBtn';
export { StartOrStopLocating } from './start/StartOrStopLocating';
export { useLocationAuthorization } from './start/useLocationAuthorization';
export { useLocationBusId } from './useLocationBusId';
export { useLocationBusList } from './start/useLocationBusList';
export { useStartOrStopLocating } from './start/useStartOrStopLocating';
