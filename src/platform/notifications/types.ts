export interface LocalNotification {
  title: string;
  body?: string;
  data?: Record<string, string>;
}

export interface DisplayedNotification extends LocalNotification {
  /** The id of the push message that the system showed, if it came from one. */
  pushMessageId?: string;
}

export interface Notifications {
  show(notification: LocalNotification): Promise<void>;
  getDisplayed(): Promise<DisplayedNotification[]>;
  /** Presses while the app is in the foreground. */
  onPress(listener: (notification: DisplayedNotification) => void): () => void;
  /** Presses while the app is in the background; registered once when the process starts. */
  setBackgroundPressHandler(handler: (notification: DisplayedNotification) => Promise<void>): void;
  /** Whether the user lets the app show notifications. */
  isAuthorized(): Promise<boolean>;
  getBadgeCount(): Promise<number>;
  setBadgeCount(count: number): Promise<void>;
}
