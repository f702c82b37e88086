/** The code that phones scan to punch. */
export interface PunchQrCodeRecord {
  /** An SVG document. */
  image: string;
  /** From this instant on the code has expired. */
  overdue: string;
  /** The clock of the service when it made the code. */
  serverTime: string;
}
