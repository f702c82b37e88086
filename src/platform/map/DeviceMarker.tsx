import { Marker } from 'react-native-maps';
import type { DeviceMarkerProps } from './types';

export const DeviceMarker = ({ title, ...props }: DeviceMarkerProps) => (
  <Marker {...props} identifier={title} title={title} />
);
