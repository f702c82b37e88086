export type Gender = 'boy' | 'girl';
export type DrawnPercentile = 'P3' | 'P50' | 'P97';
type Percentiles = Readonly<
  Record<DrawnPercentile, number> & Partial<Record<'P10' | 'P25' | 'P75' | 'P90', number>>
>;

export interface ReferenceRow {
  /** Completed months of age. */
  readonly month: number;
  readonly data: Readonly<Record<Gender, Percentiles>>;
}

// Only what is known for certain. The other months and percentiles await the table of the national survey
// of infants' growth; lines between the known points are no substitute for them.

/** In cm. */
export const heightReferenceDataList: readonly ReferenceRow[] = [
  {
    month: 0,
    data: { boy: { P3: 49.2, P50: 53.4, P97: 56.8 }, girl: { P3: 48.5, P50: 52.4, P97: 55.7 } },
  },
  {
    month: 42,
    data: { boy: { P3: 91, P50: 97.8, P97: 104.7 }, girl: { P3: 89.9, P50: 96.7, P97: 103.6 } },
  },
  {
    month: 72,
    data: {
      boy: { P3: 106.3, P50: 114.5, P97: 123.2 },
      girl: { P3: 105.4, P50: 114.1, P97: 123.2 },
    },
  },
];

/** In kg. */
export const weightPercentileDataList: readonly ReferenceRow[] = [
  {
    month: 0,
    data: { boy: { P3: 3.23, P50: 4.15, P97: 5.04 }, girl: { P3: 3.05, P50: 3.91, P97: 4.74 } },
  },
  {
    month: 72,
    data: {
      boy: { P3: 16.28, P50: 19.85, P97: 26.04 },
      girl: { P3: 15.52, P50: 19.53, P97: 27.01 },
    },
  },
];

/** In cm; there are no values beyond two and a half years. */
export const headPercentileDataList: readonly ReferenceRow[] = [
  {
    month: 0,
    data: { boy: { P3: 34.4, P50: 36.8, P97: 38.9 }, girl: { P3: 33.8, P50: 36.1, P97: 38.2 } },
  },
  {
    month: 30,
    data: { boy: { P3: 47, P50: 49.5, P97: 52.3 }, girl: { P3: 46, P50: 48.7, P97: 51.2 } },
  },
];
