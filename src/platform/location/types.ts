export interface DevicePosition {
  coords: {
    latitude: number;
    longitude: number;
    /** The radius in metres within which the device is. */
    accuracy: number | null;
  };
  /** When the device was there, in milliseconds since 1970. */
  timestamp: number;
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

export interface PositionRequest {
  /** Milliseconds to wait for an answer. */
  timeout?: number;
  /** A position of the last so many milliseconds will do. */
  maximumAge?: number;
}

export interface Location {
  /** Rejects with a `LocationError`. */
  getCurrent(request?: PositionRequest): Promise<DevicePosition>;
  /** Follows the device while the app is in use; returns the way to stop. */
  watch(
    onPosition: (position: DevicePosition) => void,
    onError?: (error: LocationError) => void,
  ): () => void;
}

/** Once a test has told a position or a failure, the browser's own are no longer asked for. */
export interface LocationControls {
  moveTo(latitude: number, longitude: number): void;
  fail(code: LocationErrorCode): void;
}
