export interface Links {
  /** Opens a web, mail, phone or app address; rejects when nothing can open it. */
  openUrl(url: string): Promise<void>;
  /** The app's own page in the settings of the device; a browser shows its settings to nobody but the user. */
  openSettings?: () => Promise<void>;
  /** The address that launched the app, if one did. */
  getInitialUrl(): Promise<string | null>;
  /** Addresses of the app's own scheme that arrive while it runs, also those that it opens itself. */
  subscribe(listener: (url: string) => void): () => void;
}

export interface LinkControls {
  /** An address that somebody opens outside the app. */
  arrive(url: string): void;
}
