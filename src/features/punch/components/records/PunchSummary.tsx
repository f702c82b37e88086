import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import type { PunchRecordRow } from '../../types';

export function PunchSummary({ rows }: { rows: PunchRecordRow[] }) {
  const translate = useTranslate();
  const entry = (key: string, count: number) => `${translate(key)}：${count}`;
  const countMissing = (time: 'goSchoolPunchTime' | 'leaveSchoolPunchTime') =>
    rows.filter((row) => !row[time]).length;
  const missing = [
    translate(i18nKeys.PUNCH_UNPUNCH),
    entry(i18nKeys.PUNCH_GO_SCHOOL, countMissing('goSchoolPunchTime')),
    entry(i18nKeys.PUNCH_LEAVE_SCHOOL, countMissing('leaveSchoolPunchTime')),
  ];
  return (
    <Text style={styles.summary}>
      {`${entry(i18nKeys.QK_KID_COUNT, rows.length)}（${missing.join('\u3000')} ）`}
    </Text>
  );
}

const styles = StyleSheet.create({
  summary: {
    marginHorizontal: 16,
    marginBottom: 10,
    color: colors.text.secondary,
    fontSize: font.size.m,
  },
});
