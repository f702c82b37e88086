import { AppLang } from './appLang';
import { i18nSource, type TextKey } from './i18nKeys';

export type TextParams = Readonly<Record<string, string | number | null | undefined>>;

const isTextKey = (key: string): key is TextKey => key in i18nSource;

/** Text that is no key, such as a name or a message of the server, comes back unchanged. */
export function translate(
  lang: string | null | undefined,
  key: string | null | undefined,
  params?: TextParams,
): string {
  if (!key) return '';
  if (!isTextKey(key)) return key;

  const entry = i18nSource[key];
  const text = lang === AppLang.JP ? entry.ja_jp : entry.en_us || entry.ja_jp;
  if (!params) return text;

  return Object.entries(params).reduce(
    (filled, [name, value]) => filled.split(`{{${name}}}`).join(String(value ?? '')),
    text,
  );
}

/** Fills "%1", "%2" … of a translated text in one pass: a file called "a%20b.pdf" holds a "%2" too. */
export const fillMarkers = (text: string, ...values: string[]) =>
  text.replace(/%(\d)/g, (marker, number) => values[Number(number) - 1] ?? marker);
