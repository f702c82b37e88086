export interface CrashReports {
  /** Lines that travel with the next crash report. */
  log(line: string): void;
  setAttribute(name: string, value: string): void;
  setUserId(id: string): void;
}

export interface CrashReportControls {
  /** The newest lines, oldest first. */
  lines: string[];
  attributes: Record<string, string>;
  userId?: string;
}
