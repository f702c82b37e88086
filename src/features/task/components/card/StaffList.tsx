import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

interface StaffListProps {
  /** A text key. */
  label: string;
  list?: readonly string[];
}

function useJoinStaff() {
  const translate = useTranslate();
  return (names: readonly string[]) => names.join(translate(i18nKeys.QK_SEPARATOR_1));
}

export function StaffList({ label, list = [] }: StaffListProps) {
  const translate = useTranslate();
  const joinStaff = useJoinStaff();
  if (list.length === 0) return null;
  return <Text style={style}>{`${translate(label)}：（${list.length}人）${joinStaff(list)}`}</Text>;
}

const style = { color: colors.text.secondary, lineHeight: font.size.m * 1.6 };
