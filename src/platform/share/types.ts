/** Opens the system's sheet that hands an address to other apps; rejects where there is none. */
export type ShareUrl = (url: string) => Promise<void>;

export interface ShareControls {
  /** What has been handed over, oldest first. */
  shared: string[];
}
