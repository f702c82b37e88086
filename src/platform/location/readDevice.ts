import { Location as system, type Position } from 'expo-location/next';
import { Platform } from 'react-native';
import { type DevicePosition, LocationError, locationErrorCodes } from './types';

const { refused, unavailable } = locationErrorCodes;

export const toPosition = ({
  coordinates,
  horizontalAccuracy,
  timestamp,
}: Position): DevicePosition => ({
  coords: { ...coordinates, accuracy: horizontalAccuracy },
  timestamp,
  ...(Platform.OS === 'android' && { provider: system.getSelectedLocationProviderName() }),
});

export function toError(error: unknown) {
  const text = String(error instanceof Object && 'message' in error ? error.message : error);
  return new LocationError(/permission/i.test(text) ? refused : unavailable, text);
}
