import { namespace } from '@/common/namespace';
import { textTables } from './texts';
import type { TextEntry } from './types';

type Tables = typeof textTables;

export type TextKey = { [Name in keyof Tables]: keyof Tables[Name] }[keyof Tables];

export const i18nSource: Readonly<Record<TextKey, TextEntry>> = namespace(
  Object.assign({}, ...Object.values(textTables)),
);

type TextKeys = { readonly [Key in TextKey]: Key };

export const i18nKeys = Object.fromEntries(
  Object.keys(i18nSource).map((key) => [key, key]),
) as TextKeys;
