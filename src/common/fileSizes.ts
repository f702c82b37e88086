const STEP = 1024;
const UNITS = ['B', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

function write(bytes: number, digits: number, units: readonly string[]): string {
  let [size, unit] = [bytes, 0];
  while (size >= STEP && unit < units.length - 1) [size, unit] = [size / STEP, unit + 1];
  return `${size.toFixed(digits)}${units[unit]}`;
}

/** "1.50KB"; "0B" for an empty or unknown size. */
export function getReadableFileSize(bytes: number | null | undefined, digits = 2): string {
  return bytes && bytes > 0 ? write(bytes, Math.max(0, digits), UNITS) : '0B';
}

/** "1.50KB", in GB at most; 0 is "0.00B" and an unknown size the empty text. */
export function getHumanReadableSizeFromB(bytes: number | string | null | undefined): string {
  const isMissing = (!bytes && bytes !== 0) || Number.isNaN(Number(bytes));
  return isMissing ? '' : write(Number(bytes), 2, UNITS.slice(0, 4));
}

function indexOfUnit(unit: string): number {
  const index = UNITS.indexOf(unit.toUpperCase());
  if (index < 0) throw new Error('param is error');
  return index;
}

/** Converts a size between two units, whatever their letter case. */
export function convertStorageSize(value: number, from = 'B', to = 'GB'): number {
  return value * STEP ** (indexOfUnit(from) - indexOfUnit(to));
}

interface Sized {
  size?: number | null;
  /** What the album calls it. */
  fileSize?: number | null;
}

export const getSumOfFileSize = (files: readonly Sized[]): number =>
  files.reduce((sum, { size, fileSize }) => sum + (size || fileSize || 0), 0);
