import { i18nSource, type TextKey } from './i18nSource';

type TextKeys = { readonly [Key in TextKey]: Key };

export const i18nKeys = Object.fromEntries(
  Object.keys(i18nSource).map((key) => [key, key]),
) as TextKeys;
