export interface LocalNotification {
  title: string;
  body?: string;
  data?: Record<string, string>;
}

export interface DisplayedNotification extends LocalNotification {
  /** The id of the push message that the system showed, if it came from one. */
  pushMessageId?: string;
}

/** The app's own notifications. The push client tells the presses on those of push messages. */
export interface Notifications {
  show(notification: LocalNotification): Promise<void>;
  /** All that the system shows for the app at this moment, also those of push messages. */
  getDisplayed(): Promise<DisplayedNotification[]>;
  /** Presses while the user interface runs. */
  onPress(listener: (notification: DisplayedNotification) => void): () => void;
  /** Presses before anything of the user interface listens; registered once at the start. */
  setBackgroundPressHandler(handler: (notification: DisplayedNotification) => Promise<void>): void;
  /** Whether the user lets the app show notifications. */
  isAuthorized(): Promise<boolean>;
  /** What the system tells of the app's notification settings, for support. */
  getSettings(): Promise<object>;
  /** The number on the app's launcher icon. */
  getBadgeCount(): Promise<number>;
  setBadgeCount(count: number): Promise<void>;
}

export interface NotificationControls {
  displayed: DisplayedNotification[];
  badgeCount(): Promise<number>;
  /** Presses the newest notification with this title; it goes, as on a phone. */
  press(title: string): void;
}
