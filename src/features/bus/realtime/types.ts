import type { LatLng } from '@/common/busLocation';

interface BusWrite {
  /** Without an institution nobody is signed in. */
  institutionId?: number;
  busId?: number;
  /** Epoch milliseconds. */
  time: number;
}

export interface BusReport extends BusWrite {
  location: LatLng;
  /** The direction of the trip, a value of `BusLimit`; 0 counts as none. */
  busLimit?: number;
}

export type BusSign = BusWrite;

/** What a write over HTTP resolves with; one of the database's own client resolves with nothing. */
export interface HttpResult {
  success: boolean;
  data?: unknown;
  error?: unknown;
  reportType: 'http';
}
