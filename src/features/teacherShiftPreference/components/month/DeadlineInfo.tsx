import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { useTeacherShiftPreferenceContext } from '../../context';
import { getDeadlineDate } from '../../rules';

/** By when the wishes for the month on show are due. */
export function DeadlineInfo() {
  const translate = useTranslate();
  const { monthDate, isSettingKnown, shiftPreferenceDeadline, shiftPreferenceDeadlineDescription } =
    useTeacherShiftPreferenceContext();
  // The calendar stays in its place when the deadline arrives.
  if (!isSettingKnown) return <View style={styles.place} />;
  if (!shiftPreferenceDeadline) return null;
  const deadline = getDeadlineDate(monthDate, shiftPreferenceDeadline);
  const label = translate(i18nKeys.TEACHER_PREFERENCE_DEADLINE_OVERTIME);
  return (
    <View style={styles.texts}>
      <Text variant="title">{`${label}：${deadline.getMonth() + 1}月${deadline.getDate()}日`}</Text>
      {!!shiftPreferenceDeadlineDescription && (
        <Text style={styles.description}>{shiftPreferenceDeadlineDescription}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { height: 70 },
  texts: { gap: 4, paddingHorizontal: 16, paddingVertical: 12 },
  description: { color: colors.text.third, lineHeight: font.size.m * 1.6 },
});
