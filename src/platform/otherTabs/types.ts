/** The other tabs of the browser that show this app; a phone has none. */
export interface OtherTabs {
  /** Tells them that what is stored has changed. */
  tell(): void;
  listen(listener: () => void): void;
}
