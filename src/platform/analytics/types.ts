export interface ScreenView {
  screen_name: string;
  screen_class: string;
}

export interface Analytics {
  /** Sent with every later event. */
  setDefaultEventParameters(parameters: Record<string, string>): Promise<void>;
  logScreenView(screen: ScreenView): Promise<void>;
}

export interface AnalyticsControls {
  defaultParameters: Record<string, string>;
  /** The newest screen views, oldest first. */
  screens: ScreenView[];
}
