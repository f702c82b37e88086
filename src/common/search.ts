/** Whether two characters count as the same. */
export type CharComparison = (a: string, b: string) => boolean;

const SMALL_KANA = 'ぁぃぅぇぉっゃゅょゎゕゖ';
const LARGE_KANA = 'あいうえおつやゆよわかけ';
const ORDINARY = /^[\da-zぁ-ゖ一-鿿]$/;

let collator: Intl.Collator | undefined;
const foldedChars = new Map<string, string>();

/** The base letter of a character: half width, case, accents, voicing marks, small and katakana forms are gone. */
function fold(char: string): string {
  let folded = foldedChars.get(char);
  if (folded === undefined) {
    const base = char.normalize('NFKD').replace(/\p{M}/gu, '').toLowerCase() || char;
    folded = base
      .replace(/[ァ-ヶ]/g, (kana) => String.fromCharCode(kana.charCodeAt(0) - 0x60))
      .replace(/[ぁぃぅぇぉっゃゅょゎゕゖ]/g, (kana) =>
        LARGE_KANA.charAt(SMALL_KANA.indexOf(kana)),
      );
    foldedChars.set(char, folded);
  }
  return folded;
}

// Some phones' collation tells あ from ア and full width from half width, and asking it is slow:
// it only decides on rare letters.
function hasSameBase(a: string, b: string): boolean {
  if (a === b) return true;
  const [baseA, baseB] = [fold(a), fold(b)];
  if (baseA === baseB) return true;
  if (ORDINARY.test(baseA) && ORDINARY.test(baseB)) return false;
  collator ??= new Intl.Collator('ja', { sensitivity: 'base' });
  return collator.compare(baseA, baseB) === 0;
}

/** For each position of the pattern, how much of its beginning also ends there. */
function prefixTable(pattern: string, isSame: CharComparison): number[] {
  const table = [0];
  let length = 0;
  for (let index = 1; index < pattern.length; index += 1) {
    const char = pattern.charAt(index);
    while (length > 0 && !isSame(char, pattern.charAt(length))) length = table[length - 1] ?? 0;
    if (isSame(char, pattern.charAt(length))) length += 1;
    table.push(length);
  }
  return table;
}

/** The position of the first occurrence of a pattern, or −1; always −1 in an empty text. */
export function kmpSearch(
  text: string,
  pattern: string,
  isSame: CharComparison = hasSameBase,
): number {
  if (!text) return -1;
  if (!pattern) return 0;
  const table = prefixTable(pattern, isSame);
  let length = 0;
  for (let index = 0; index < text.length; index += 1) {
    const char = text.charAt(index);
    while (length > 0 && !isSame(char, pattern.charAt(length))) length = table[length - 1] ?? 0;
    if (isSame(char, pattern.charAt(length))) length += 1;
    if (length === pattern.length) return index - length + 1;
  }
  return -1;
}

/** Whether a text holds a pattern; by default without regard to case, width, accents and the kind of kana. */
export function contains(text: string, pattern: string, isSame?: CharComparison): boolean {
  return kmpSearch(text, pattern, isSame) !== -1;
}

/** For sorting: missing and empty texts come first. */
export function localeCompare(
  a: string | null | undefined,
  b: string | null | undefined,
  locales?: string | string[],
  options?: Intl.CollatorOptions,
): number {
  if (!a || !b) return Number(Boolean(a)) - Number(Boolean(b));
  return a.localeCompare(b, locales, options);
}
