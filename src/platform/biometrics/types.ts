export type BiometryKind = 'face' | 'fingerprint';

/** "unavailable": the app may not use the reader, which only the settings of the device change. */
export type BiometricFailure = 'canceled' | 'unavailable' | 'failed';

export class BiometricError extends Error {
  readonly reason: BiometricFailure;
  constructor(reason: BiometricFailure, message: string = reason) {
    super(message);
    this.name = 'BiometricError';
    this.reason = reason;
  }
}

/** Texts of the prompt, translated. iOS shows the reason alone. */
export interface BiometricPrompt {
  reason: string;
  title?: string;
  description?: string;
  cancelText: string;
}

export interface Biometrics {
  /** Null when the device has no reader or nothing is enrolled. */
  getKind(): Promise<BiometryKind | null>;
  /** Resolves when the user passed, else rejects with a BiometricError. */
  authenticate(prompt: BiometricPrompt): Promise<void>;
}

export interface BiometricControls {
  setKind(kind: BiometryKind | null): void;
  /** Answers the prompt on show, or else the next one. */
  answer(outcome: 'passed' | BiometricFailure): void;
}
