export interface CrashReports {
  log(line: string): void;
  setAttribute(name: string, value: string): void;
  setUserId(id: string): void;
}
