export interface DevicePosition {
  coords: {
    latitude: number;
    longitude: number;
    /** The radius in metres within which the device is. */
    accuracy: number | null;
  };
  /** When the device was there, in milliseconds since 1970. */
  timestamp: number;
  /** What has found it, where the device tells. */
  provider?: string;
}

export const locationErrorCodes = { refused: 1, unavailable: 2, timeout: 3 } as const;

export type LocationErrorCode = (typeof locationErrorCodes)[keyof typeof locationErrorCodes];

export class LocationError extends Error {
  readonly code: LocationErrorCode;

  constructor(code: LocationErrorCode, message: string) {
    super(message);
    this.code = code;
  }
}

/** Each device heeds what it knows. */
interface Means {
  enableHighAccuracy?: boolean;
  accuracy?: { android: string; ios: string };
  /** Android: its own location manager (true) or that of Google Play (false); else whichever answers. */
  forceLocationManager?: boolean;
  /** Android: offers to switch the location on. */
  showLocationDialog?: boolean;
  /** Android: asks for the position also when that offer was declined. */
  forceRequestLocation?: boolean;
}

export interface PositionRequest extends Means {
  /** Milliseconds to wait for an answer. */
  timeout?: number;
  /** A position of the last so many milliseconds will do. */
  maximumAge?: number;
  distanceFilter?: number;
}

export interface WatchRequest extends Means {
  /** Tells no position that is less than so many metres from the last one. */
  distanceFilter?: number;
  /** Android: milliseconds between two positions. */
  interval?: number;
  fastestInterval?: number;
  /** iOS: goes on in the background, with the system's sign that it does. */
  showsBackgroundLocationIndicator?: boolean;
}

export interface Location {
  /** Rejects with a `LocationError`. */
  getCurrent(request?: PositionRequest): Promise<DevicePosition>;
  /**
   * Follows the device; returns the way to stop. A passing loss of signal is no error: "unavailable"
   * means that the location is switched off, or has been lost for long.
   */
  watch(
    onPosition: (position: DevicePosition) => void,
    onError?: (error: LocationError) => void,
    request?: WatchRequest,
  ): () => void;
  /** Ends what the device goes on with after the app itself has ended. */
  stopForgotten(): Promise<void>;
}

/** Once a test has told a position or a failure, the browser's own are no longer asked for. */
export interface LocationControls {
  moveTo(latitude: number, longitude: number): void;
  fail(code: LocationErrorCode): void;
}
