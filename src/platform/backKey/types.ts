/** The hardware back key; the newest listener is asked first and answers whether it took the press. */
export type SubscribeBackKey = (listener: () => boolean) => () => void;

export interface BackKeyControls {
  /** Whether a listener took the press. */
  press(): boolean;
}
