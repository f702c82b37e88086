import { ContactBookRecordType } from '@/common/constant/contactBook';
import { formatBracketText } from '@/core/texts';
import { i18nKeys, useTranslate } from '@/i18n';

/** "連絡帳（先生欄）" */
export function useSideTitle(type: ContactBookRecordType): string {
  const translate = useTranslate();
  const side =
    type === ContactBookRecordType.Teacher
      ? i18nKeys.CONTACT_BOOK_TARGET_TEACHER
      : i18nKeys.CONTACT_BOOK_TARGET_PARENT;
  return translate(i18nKeys.QK_CONTACT_BOOK) + formatBracketText(translate(side));
}
