export interface Share {
  /** Lets the user hand an address to another app; rejects when that did not come about. */
  open: (url: string) => Promise<void>;
}

export interface ShareControls {
  /** The addresses for which the sheet has been opened. */
  urls: string[];
}
