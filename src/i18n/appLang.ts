import { i18nKeys, type TextKey } from './i18nKeys';

export const AppLang = { JP: 'ja-jp', EN: 'en-us' } as const;

type AppLangKeys = Record<'ja-jp' | 'en-us', TextKey> & Record<string, TextKey | undefined>;

/** The key of each language's own name. */
export const AppLangKey: Readonly<AppLangKeys> = {
  'en-us': i18nKeys.QK_APP_LANGUAGE_EN_US,
  'ja-jp': i18nKeys.QK_APP_LANGUAGE_JA_JP,
};
