import type { RatioSegment } from '@/components/RatioBar';
import { i18nKeys } from '@/i18n';
import type { HealthRow } from './types';

const healthColor = {
  green: '#5AC372',
  yellow: '#FFAD57',
  orange: '#FF7028',
  noSampling: '#999',
} as const;

/** In °C: the ends of the band in the middle. The second one belongs to the band above. */
const temperatureThreshold = { around_37_left: 37, around_37_right: 37.5 } as const;

/** The parts of the ratio bar, in their order. */
export const healthSegments = {
  below_37: {
    ratio: 0,
    explain: i18nKeys.HEALTH_STATISTICS_BELOW_37,
    color: healthColor.green,
  },
  around_37: {
    ratio: 0,
    explain: i18nKeys.HEALTH_STATISTICS_AROUND_37,
    color: healthColor.yellow,
  },
  above_37_5: {
    ratio: 0,
    explain: i18nKeys.HEALTH_STATISTICS_ABOVE_37_5,
    color: healthColor.orange,
  },
  notSampling: {
    ratio: 0,
    explain: i18nKeys.HEALTH_STATISTICS_NO_SAMPLING,
    color: healthColor.noSampling,
  },
} satisfies Record<string, RatioSegment>;

/** Nobody has 0 °C: the service means that none was taken. */
export function getBand(temperature?: number | null): keyof typeof healthSegments {
  if (!temperature) return 'notSampling';
  if (temperature < temperatureThreshold.around_37_left) return 'below_37';
  return temperature < temperatureThreshold.around_37_right ? 'around_37' : 'above_37_5';
}

/** How many kids fall into each band that has any. */
export function organizeRatioData(rows: readonly HealthRow[]): RatioSegment[] {
  const bands = rows.map(({ temperature }) => getBand(temperature));
  return Object.entries(healthSegments)
    .map(([name, segment]) => ({
      ...segment,
      ratio: bands.filter((band) => band === name).length,
    }))
    .filter(({ ratio }) => ratio > 0);
}
