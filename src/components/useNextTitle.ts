import { formatBracketText } from '@/core/texts';
import { i18nKeys, useTranslate } from '@/i18n';

/** The title of the button that goes on with so many ticked files: "次へ（3件）". */
export function useNextTitle(count: number): string {
  const translate = useTranslate();
  const amount = count > 0 ? `${count}${translate(i18nKeys.QK_PIECES)}` : '';
  return `${translate(i18nKeys.QK_BUTTON_NEXT)}${formatBracketText(amount)}`;
}
