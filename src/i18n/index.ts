export { AppLang, AppLangKey } from './appLang';
export { i18nKeys, i18nSource, type TextKey } from './i18nKeys';
export { fillMarkers, type TextParams, translate } from './translate';
export type { TextEntry, TextTable } from './types';
export { getTranslator, langSelector, useLang, useTranslate } from './useTranslate';
