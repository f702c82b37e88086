import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { dateFormat, timeToDate } from '@/common/dates';
import { FieldRow } from '@/components/Card';
import { DatePicker } from '@/components/pickers/DatePicker';
import { WheelPicker } from '@/components/pickers/WheelPicker';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { buildLeaveTimeHoursOptions, getLeaveTimeEnd } from '@/core/records/staffApplications';
import { i18nKeys, useTranslate } from '@/i18n';
import { useLeaveStateContext } from './LeaveStateContext';

const none = '--:--';

/** Belongs to the period above it. */
const TimeRow = ({ children }: { children: ReactNode }) => (
  <FieldRow containerStyle={styles.row}>{children}</FieldRow>
);

/** From when and for how many hours. */
export function LeaveTimePicker() {
  const translate = useTranslate();
  const [isPicking, setIsPicking] = useState(false);
  const { isEdit, draft, change, leaveSetting } = useLeaveStateContext();
  const { leaveTypeId = 0, leaveTimeStart, leaveTimeHours } = draft;
  const unit = translate(i18nKeys.TEACHER_ATTENDANCE_TIME_UNIT);
  if (!isEdit) {
    const end = getLeaveTimeEnd({ leaveTimeStart, leaveTimeHours });
    return (
      <TimeRow>
        <Text>{end ? `${leaveTimeStart} ~ ${end}(${leaveTimeHours}${unit})` : none}</Text>
      </TimeRow>
    );
  }
  const hours = leaveSetting ? buildLeaveTimeHoursOptions(leaveSetting, leaveTypeId) : [];
  return (
    <TimeRow>
      <View style={styles.fields}>
        <Pressable
          accessibilityRole="button"
          hitSlop={5}
          onPress={() => setIsPicking(true)}
          style={({ pressed }) => [styles.start, pressed && styles.pressed]}
        >
          <Text style={styles.startText}>{leaveTimeStart || none}</Text>
        </Pressable>
        <Text>{i18nKeys.TEACHER_ATTENDANCE_TIME_START_SUFFIX}</Text>
        <WheelPicker
          modalTitle={i18nKeys.TEACHER_ATTENDANCE_TIME_UNIT}
          onOk={(chosen) => change({ leaveTimeHours: chosen })}
          options={hours.map((hour) => ({ value: hour, label: `${hour} ${unit}` }))}
          selectedTextContainerStyle={styles.hours}
          value={leaveTimeHours}
        />
      </View>
      <DatePicker
        initValue={timeToDate(leaveTimeStart)}
        mode="time"
        onCancel={() => setIsPicking(false)}
        onOk={(time) => {
          setIsPicking(false);
          change({ leaveTimeStart: dateFormat(time, 'HH:mm') });
        }}
        show={isPicking}
      />
    </TimeRow>
  );
}

const styles = StyleSheet.create({
  row: { marginLeft: 50 },
  fields: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  start: {
    justifyContent: 'center',
    minHeight: 35,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: colors.background.secondary,
  },
  pressed: { opacity: 0.6 },
  startText: { color: colors.text.primaryBlue, fontSize: font.size.l },
  hours: { minWidth: 90 },
});
