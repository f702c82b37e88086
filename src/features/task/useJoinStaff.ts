import { i18nKeys, useTranslate } from '@/i18n';

export function useJoinStaff() {
  const translate = useTranslate();
  return (names: readonly string[] = []) => names.join(translate(i18nKeys.QK_SEPARATOR_1));
}
