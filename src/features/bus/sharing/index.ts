export { BusSharingBtn } from './start/BusSharingBtn';
export { StartOrStopLocating } from './start/StartOrStopLocating';
export { useLocationBusId } from './useLocationBusId';
export { useStartOrStopLocating } from './start/useStartOrStopLocating';
