const TEMPERATURE = { start: 34, low: 37, high: 37.5, end: 42.1, step: 0.1 } as const;
export const TEMPERATURE_UNIT = '℃';
export const DEFAULT_TEMPERATURE = '36.5';

const isNormalTemperature = (t: number) => t < TEMPERATURE.low;
const isLowTemperature = (t: number) => t >= TEMPERATURE.low && t < TEMPERATURE.high;
const isHighTemperature = (t: number) => t >= TEMPERATURE.high;

/** None for what is no number. */
export function getTemperatureOptionColor(t: number): string | undefined {
  if (isNormalTemperature(t)) return '#5ac372';
  if (isLowTemperature(t)) return '#ffad57';
  return isHighTemperature(t) ? '#ff7028' : undefined;
}

interface TemperatureOption {
  label: string;
  /** With one decimal. */
  value: string;
  key: string;
  fontSize: number;
  color?: string;
}

const { start, end, step } = TEMPERATURE;

export const getTemperatureOptions = (): TemperatureOption[] =>
  Array.from({ length: Math.round((end - start) / step) }, (_, index) => {
    const value = (start + index * step).toFixed(1);
    const color = getTemperatureOptionColor(Number(value));
    return { label: value + TEMPERATURE_UNIT, value, key: value, fontSize: 18, color };
  });
