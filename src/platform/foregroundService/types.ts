export interface LastingNotification {
  title: string;
  content: string;
  /** What a press on it opens. */
  deepLinkUrl: string;
}

/** Keeps the app at work while it is in the background; only Android needs that. */
export interface ForegroundService {
  /** Begins only while the app is on screen. */
  start(notification: LastingNotification): Promise<void>;
  stop(): Promise<void>;
  /** Whether the user has exempted the app from the saving of power. */
  isIgnoringBatteryOptimizations(): Promise<boolean>;
}

export interface ForegroundServiceControls {
  /** The notification that shows. */
  shown: () => LastingNotification | undefined;
}
