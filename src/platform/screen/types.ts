/** What the app asks of the device's screen as a whole. */
export interface DeviceScreen {
  /** Whether the app can turn the screen; a browser's window turns as its user likes. */
  canTurn: boolean;
  lockPortrait(): Promise<void>;
  lockLandscape(): Promise<void>;
  unlockOrientation(): Promise<void>;
  isLandscape(): Promise<boolean>;
  /** The splash screen stays until this call. */
  hideSplash(): Promise<void>;
  /** Keeps the screen on until every tag has let it sleep again. */
  keepAwake(tag: string): Promise<void>;
  letSleep(tag: string): Promise<void>;
}

export interface ScreenControls {
  /** The tags that keep the screen on. */
  awake: Set<string>;
}
