/** What the app asks of the device's screen as a whole. */
export interface DeviceScreen {
  lockPortrait(): Promise<void>;
  unlockOrientation(): Promise<void>;
  hideSplash(): Promise<void>;
  keepAwake(tag: string): Promise<void>;
  letSleep(tag: string): Promise<void>;
}
