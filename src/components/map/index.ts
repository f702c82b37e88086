export { DeviceMap } from './DeviceMap';
export { MapView, type MapViewHandle, type MapViewProps } from './MapView';
export { Marker, type MarkerProps } from './Marker';
export { MarkerView, type MarkerViewProps } from './MarkerView';
export {
  getLatitudeCorrespondingToKm,
  getRegionOfCoordinates,
  getRegionOfNums,
  isRegionRangeTooLarge,
  JapanRegion,
  MAP_COMPARE_MULTIPLE,
  MAP_PADDING,
  overRegion,
} from './regions';
export { useAutoFitElements } from './useAutoFitElements';
export type { Coordinate, MapRegion } from '@/platform/map/types';
