import { TIME } from '../constant/time';

/** Writes a number of minutes into a pattern such as "HH:mm" or "H時間m分"; each token counts once. */
export function getTimeFormat(minutes: number, pattern: string): string {
  const hours = String(Math.floor(minutes / 60));
  const rest = String(minutes % 60);
  return pattern
    .replace(/HH|hh/, hours.padStart(2, '0'))
    .replace(/[Hh]/, hours)
    .replace('mm', rest.padStart(2, '0'))
    .replace('m', rest);
}

const DAY = TIME.DAY_MS / TIME.SECOND_MS;
const HOUR = TIME.HOUR_MS / TIME.SECOND_MS;
const MINUTE = TIME.MINUTE_MS / TIME.SECOND_MS;

/** A duration as people say it: "1日1時間1分1秒", in the mode "hour" "25時間1分1秒"; empty for no number. */
export function getHumanReadableTimeFromSeconds(
  seconds: number | string | null | undefined,
  mode: 'day' | 'hour' = 'day',
): string {
  const given = Number(seconds);
  if (!seconds && seconds !== 0) return '';
  if (!Number.isFinite(given) || String(given) !== String(seconds)) return '';

  const total = Math.ceil(Math.abs(given));
  const hours = Math.floor(total / HOUR);
  const parts = [
    [mode === 'hour' ? 0 : Math.floor(total / DAY), '日'],
    [mode === 'hour' ? hours : hours % 24, '時間'],
    [Math.floor(total / MINUTE) % 60, '分'],
    [total % 60, '秒'],
  ] as const;
  const text = parts.map(([count, unit]) => (count ? `${count}${unit}` : '')).join('');
  return `${given < 0 ? '-' : ''}${text || '0秒'}`;
}
