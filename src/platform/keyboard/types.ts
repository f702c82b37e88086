export interface KeyboardEvents {
  dismiss(): void;
  /** Whether the system tells when the on-screen keyboard has been hidden. */
  reportsHide: boolean;
  onHide(listener: () => void): () => void;
}

export interface KeyboardControls {
  hide(): void;
}
