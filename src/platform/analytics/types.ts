export interface Analytics {
  setDefaultEventParameters(parameters: Record<string, string>): Promise<void>;
  logScreenView(screen: { screen_name: string; screen_class: string }): Promise<void>;
}
