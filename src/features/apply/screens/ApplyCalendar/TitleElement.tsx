import { StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { ApplyDayRecord } from '../../types';

const inPersons = (count?: number | null) => `${count ?? 0}人`;

/** How many may come, and how many have applied so far. */
export function TitleElement({ record }: { record: ApplyDayRecord }) {
  const { usedDay, allowKidCount, kidCount, applyStatistics: counts } = record;
  const lines = [
    [i18nKeys.APPLY_MANAGEMENT_APPLY_USED_DAY_LABEL, dateFormat(usedDay, 'yyyy/MM/dd')],
    [i18nKeys.APPLY_MANAGEMENT_APPLY_COUNT, allowKidCount ? inPersons(kidCount) : ''],
    [i18nKeys.APPLY_MANAGEMENT_APPLIED_COUNT, inPersons(counts.applyCount)],
    [i18nKeys.APPLY_MANAGEMENT_APPLIED_CAN_COUNT, inPersons(counts.approveCount)],
    [i18nKeys.APPLY_MANAGEMENT_PUBLICED_COUNT, inPersons(counts.publicCount)],
  ] as const;
  return (
    <View style={styles.lines}>
      {lines.map(([label, value]) => (
        <Text key={label} prefix={label} style={styles.line}>{`：${value}`}</Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 4 },
  line: { color: colors.text.secondary },
});
