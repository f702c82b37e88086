/*
 * Draws the lines under the name of the kid: the class, the kind of application and the two dates.
 * All but the class are first gathered as pairs of label and value, and each pair then becomes one
 * text.
 */
import { StyleSheet, View } from 'react-native';
import { ApplyCategoryType } from '@/common/constant';
import { dateFormat } from '@/common/dates';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { ApplySnapTypeMapper } from '../../../statuses';
import type { ApplySnapRow } from '../../../types';

/**
 * A missing time gives an empty string, so the line keeps its label and colon with nothing after
 * them.
 */
const formatTime = (time?: string | null) => (time ? dateFormat(time, 'MM/dd HH:mm') : '');

/** Where the kid belongs, and when its parents applied and were told the result. */
export function SubtitleElement({ item }: { item: ApplySnapRow }) {
  const translate = useTranslate();
  const isDaycare = item.applyCategoryType === ApplyCategoryType.ExtendDaycare;
  // The division appears for an extended day care only. The labels serve as React keys below, so
  // no two may be equal.
  const lines: (readonly [label: string, value: string])[] = [
    ...(isDaycare
      ? [
          [
            i18nKeys.APPLY_MANAGEMENT_DIVISION,
            translate(ApplySnapTypeMapper[item.snapType]?.name),
          ] as const,
        ]
      : []),
    [i18nKeys.APPLY_MANAGEMENT_APPLY_DATE, formatTime(item.createdAt)],
    [i18nKeys.APPLY_MANAGEMENT_RETURN_DATE, formatTime(item.publicDate)],
  ];
  return (
    <View style={styles.lines}>
      {!!item.className && <Text style={styles.line}>{item.className}</Text>}
      {lines.map(([label, value]) => (
        <Text key={label} prefix={label} style={styles.line}>{`：${value}`}</Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 3 },
  line: { color: colors.text.secondary },
});
