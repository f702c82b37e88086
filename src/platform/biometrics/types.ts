export type BiometryKind = 'face' | 'fingerprint';

export class BiometricError extends Error {
  /** "canceled" when the user closed the prompt. */
  readonly reason: 'canceled' | 'failed';
  constructor(reason: 'canceled' | 'failed', message: string) {
    super(message);
    this.name = 'BiometricError';
    this.reason = reason;
  }
}

export interface Biometrics {
  /** Null when the device has no reader or nothing is enrolled. */
  getKind(): Promise<BiometryKind | null>;
  /** Resolves when the user passed, else rejects with a BiometricError. */
  authenticate(reason: string): Promise<void>;
}
