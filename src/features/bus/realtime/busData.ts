import { type BusLocationDBData, compressGeo, compressTime } from '@/common/busLocation';
import type { BusReport } from './types';

export const toReportData = ({ location, busLimit, time }: BusReport): BusLocationDBData => ({
  g: compressGeo(location),
  ...(busLimit && { r: busLimit }),
  t: compressTime(time),
});

/** Alone in a bus's record, it says that the bus does not share its position. */
export const toTimeData = (time: number): BusLocationDBData => ({ t: compressTime(time) });
