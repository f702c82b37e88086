export interface PushMessage {
  messageId?: string;
  /** Absent for a message that only carries data. */
  notification?: { title?: string; body?: string };
  data?: Record<string, string>;
}

type Unsubscribe = () => void;

/** Firebase Cloud Messaging, as far as the app needs it. */
export interface PushClient {
  /** Empty when the device has none. */
  getToken(): Promise<string>;
  deleteToken(): Promise<void>;
  /** Asks the user to allow notifications; settles when the question is answered. */
  requestPermission(): Promise<void>;
  /** Whether the system started the app only to hand it a message. */
  isHeadless(): Promise<boolean>;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;
  /** Messages that arrive while the app is in the foreground. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  /** Messages that arrive while the app is in the background or not running. */
  setBackgroundMessageHandler(handler: (message: PushMessage) => Promise<void>): void;
  /** A press on a system notification while the app was in the background. */
  onNotificationOpened(listener: (message: PushMessage) => void): Unsubscribe;
  /** The message whose notification launched the app. */
  getInitialNotification(): Promise<PushMessage | null>;
  /** What the device tells of the service that carries the messages, for support. */
  getServiceStatus(): Promise<object>;
  /** Whether the system keeps the app from working in the background, where messages then wait. */
  isBackgroundRestricted(): Promise<boolean>;
}

export interface PushControls {
  /** A message from the service; where it goes depends on the state of the app. */
  deliver(message: PushMessage): Promise<void>;
  /** A press on a notification that the system shows for a message. */
  open(message: PushMessage): void;
  refreshToken(token: string): void;
  token(): string;
}
