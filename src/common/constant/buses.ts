import { enumeration, type EnumValue } from '../enumeration';
import { textOf } from './described';

/** The bus trips that a kid takes. */
export const BusLimit = enumeration(
  { GoAndLeave: 0, Go: 1, Leave: 2 },
  { getDescription: textOf({ 0: '送り（朝）・迎え（帰）', 1: '送り（朝）', 2: '迎え（帰）' }) },
);
export type BusLimit = EnumValue<typeof BusLimit>;

/** How the riders of a bus on a day are determined. */
export const ByBusCheckMode = enumeration({ Event: 1, Pattern: 2 });
export type ByBusCheckMode = EnumValue<typeof ByBusCheckMode>;
