import type { RefObject } from 'react';
import { tidy, type CleanedText } from './tidy';

/** Phones ask for digits with a keyboard that converts nothing. */
export const useCleaning = (
  _field: RefObject<unknown>,
  { value, clean, onChangeText }: CleanedText,
) => ({ value, change: (text: string) => onChangeText?.(tidy(text, clean)) });
