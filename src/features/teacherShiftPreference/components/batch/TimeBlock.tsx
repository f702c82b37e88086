import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/components/CheckBox';
import { Icon } from '@/components/Icon';
import { TimeRangePicker } from '@/components/pickers/TimeRangePicker';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useIsWide } from '@/components/useIsWide';
import { formatBracketText } from '@/core/texts';
import { i18nKeys, useTranslate } from '@/i18n';
import { describeDays } from '../../batch';
import { DEFAULT_SHIFT_TIME_RANGE, WEEKS_AND_HOLIDAY } from '../../constants';
import type { ShiftPreferenceOption } from '../../types';
import { TimeInputPicker } from '../TimeInputPicker';

interface TimeBlockProps {
  block: ShiftPreferenceOption;
  /** The days that other blocks hold. */
  takenDays: number[];
  onChange: (block: ShiftPreferenceOption) => void;
  onDelete: () => void;
}

/** A working time for some days of the week, and for holidays. */
export function TimeBlock({ block, takenDays, onChange, onDelete }: TimeBlockProps) {
  const translate = useTranslate();
  const isWide = useIsWide();
  const [isPicking, setIsPicking] = useState(false);
  const { days, startTime, endTime } = block;
  const timeTitle = i18nKeys.TEACHER_PREFERENCE_TIME_TITLE;
  return (
    <View style={styles.block}>
      <View style={styles.titleRow}>
        <Text numberOfLines={1} style={styles.title}>
          {translate(timeTitle) + formatBracketText(describeDays(block))}
        </Text>
        <Icon
          accessibilityLabel={translate(i18nKeys.QK_DELETE)}
          color={colors.text.error}
          name="delete2"
          onPress={onDelete}
          size={22}
        />
      </View>
      <View style={styles.fields}>
        <Text style={styles.label}>{i18nKeys.TEACHER_PREFERENCE_WEEKDAY_AND_HOLIDAY}</Text>
        <View style={styles.days}>
          {WEEKS_AND_HOLIDAY.map(({ id, name, nameAlias }) => (
            <CheckBox
              key={id}
              accessibilityLabel={name}
              checked={days.includes(id)}
              checkedIcon="zp-checkbox-on"
              containerStyle={[styles.day, isWide && styles.dayOfWide]}
              disabled={takenDays.includes(id)}
              onPress={(isOn) =>
                onChange({ ...block, days: isOn ? [...days, id] : days.filter((d) => d !== id) })
              }
              text={nameAlias}
              uncheckedIcon="zp-checkbox-off"
            />
          ))}
        </View>
        <View style={styles.line} />
        <TimeInputPicker
          endTime={endTime}
          onPress={() => setIsPicking(true)}
          startTime={startTime}
        />
      </View>
      <TimeRangePicker
        endTimeLabel={i18nKeys.TEACHER_PREFERENCE_END_TIME_TITLE}
        initialValue={startTime && endTime ? { startTime, endTime } : DEFAULT_SHIFT_TIME_RANGE}
        itemName={timeTitle}
        onCancel={() => setIsPicking(false)}
        onOk={(range) => {
          setIsPicking(false);
          onChange({ ...block, ...range });
        }}
        startTimeLabel={i18nKeys.TEACHER_PREFERENCE_START_TIME_TITLE}
        visible={isPicking}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { borderWidth: 1, borderColor: colors.line.primary, borderRadius: 8, overflow: 'hidden' },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 12,
    backgroundColor: colors.background.lightGrey,
  },
  title: { flex: 1, fontSize: font.size.l, fontWeight: font.weight.bold },
  fields: { gap: 12, padding: 12 },
  label: { color: colors.text.secondary },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  day: { width: '25%', minHeight: 44 },
  dayOfWide: { width: '12.5%' },
  line: { height: 1, backgroundColor: colors.line.secondary },
});
