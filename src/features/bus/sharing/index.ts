export { BusSharingBtn } from './BusSharingBtn';
export { StartOrStopLocating } from './StartOrStopLocating';
export { useLocationAuthorization } from './useLocationAuthorization';
export { useLocationBusId } from './useLocationBusId';
export { useLocationBusList } from './useLocationBusList';
export { useStartOrStopLocating } from './useStartOrStopLocating';
