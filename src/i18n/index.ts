export { AppLang, AppLangKey } from './appLang';
export { fillMarkers } from './fillMarkers';
export { i18nKeys } from './i18nKeys';
export { i18nSource, type TextKey } from './i18nSource';
export { type TextParams, translate } from './translate';
export type { TextEntry, TextTable } from './types';
export { langSelector, useLang } from './useLang';
export { useTranslate } from './useTranslate';
