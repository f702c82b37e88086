import { type RootState, useSelector } from '@/core/store';
import { AppLang } from './appLang';
import { type TextParams, translate } from './translate';

export const langSelector = (state: RootState) => state.lang;

export const useLang = () => useSelector(langSelector);

type Translator = (key: string | null | undefined, params?: TextParams) => string;

// One function per language for all screens: it changes exactly when the texts do, so whatever was
// derived from it is computed again then, and only then.
const toJapanese: Translator = (key, params) => translate(AppLang.JP, key, params);
const toEnglish: Translator = (key, params) => translate(AppLang.EN, key, params);

export const getTranslator = (lang: string) => (lang === AppLang.JP ? toJapanese : toEnglish);

export const useTranslate = () => getTranslator(useLang());
