import { StyleSheet } from 'react-native';
import { getDateStrForUI } from '@/common/dates';
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { weekDayText } from '@/core/texts';
import { i18nKeys } from '@/i18n';
import { DayAttendRow } from './DayAttendRow';

interface DayAttendHeaderProps {
  className?: string;
  /** An instant of the local day. */
  day: string;
}

/** Whose attendance it is, and of which day. */
export const DayAttendHeader = ({ className, day }: DayAttendHeaderProps) => (
  <Card style={styles.card}>
    <DayAttendRow style={styles.first}>
      <Text style={styles.label}>{i18nKeys.LABEL_CLASS_SELECTOR}</Text>
      <Text numberOfLines={1} style={styles.value}>
        {className}
      </Text>
    </DayAttendRow>
    <DayAttendRow>
      <Text style={styles.label}>{i18nKeys.ATTENDANCE_SELECT_DAY}</Text>
      <Text prefix={getDateStrForUI(day)} space=" ">
        {weekDayText(day)}
      </Text>
    </DayAttendRow>
  </Card>
);

const styles = StyleSheet.create({
  card: { paddingVertical: 0, paddingRight: 0 },
  first: { borderBottomWidth: 1, borderBottomColor: colors.line.secondary },
  label: { color: colors.text.secondary },
  value: { flexShrink: 1 },
});
