import { i18nKeys } from './i18nKeys';

export const AppLang = { JP: 'ja-jp', EN: 'en-us' } as const;

/** The key of each language's own name. */
export const AppLangKey = {
  'en-us': i18nKeys.QK_APP_LANGUAGE_EN_US,
  'ja-jp': i18nKeys.QK_APP_LANGUAGE_JA_JP,
} as const;
