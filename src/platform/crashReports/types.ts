export interface CrashReports {
  /** Lines that travel with the next crash report. */
  log(line: string): void;
  setAttribute(name: string, value: string): void;
  setUserId(id: string): void;
  /** Whether reports are sent at all. */
  isEnabled(): boolean;
  /** Whether the app's last run ended in a crash. */
  hasCrashedBefore(): Promise<boolean>;
  /** Ends the app as a fault of native code would, to try the reports. Browsers only record it. */
  crash(): void;
}

export interface CrashReportControls {
  /** The newest lines, oldest first. */
  lines: string[];
  attributes: Record<string, string>;
  userId?: string;
}
