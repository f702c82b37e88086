const twice = (digits: string) => digits.replace(/./g, '$&$&');

/** The colour with two hex digits of opacity, for a pale background behind an entry of that colour. */
export function adjustOpacity(color: string, alpha = '33'): string {
  const digits = color.slice(1);
  const opaque: Record<number, string> = {
    8: digits.slice(0, 6),
    4: twice(digits.slice(0, 3)),
    3: twice(digits),
  };
  return `#${opaque[digits.length] ?? digits}${alpha}`;
}
