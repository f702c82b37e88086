import { ContactBookRecordType } from '@/common/constant/contactBook';
import { font } from '@/components/tokens';
import { useOrientationChange } from '@/core/hooks';
import { formatBracketText } from '@/core/texts';
import { i18nKeys, useTranslate } from '@/i18n';

const LONG = 10;

/** Smaller letters for what would be cut in the header of a small phone; English texts are long. */
export function useHeaderTextStyle(text: string) {
  const { isSmallDevice } = useOrientationChange();
  return isSmallDevice && text.length > LONG ? { fontSize: font.size.m } : undefined;
}

/** "連絡帳（先生欄）" */
export function useSideTitle(type: ContactBookRecordType): string {
  const translate = useTranslate();
  const side =
    type === ContactBookRecordType.Teacher
      ? i18nKeys.CONTACT_BOOK_TARGET_TEACHER
      : i18nKeys.CONTACT_BOOK_TARGET_PARENT;
  return translate(i18nKeys.QK_CONTACT_BOOK) + formatBracketText(translate(side));
}
