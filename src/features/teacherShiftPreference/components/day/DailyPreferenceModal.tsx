import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { TeacherApplyPatternStatus } from '@/common/constant';
import { Overlay } from '@/components/Overlay';
import type { TeacherApplySettingEx } from '@/features/teacherAttendance';
import { useTeacherShiftPreferenceContext } from '../../context';
import { isPreferenceSaved } from '../../rules';
import type { ShiftPreferenceDay } from '../../types';
import { LeaveApplicationPanel } from '../leave/LeaveApplicationPanel';
import { ChoicePanel, type DayChoice } from './ChoicePanel';
import { PreferenceTimePanel } from './PreferenceTimePanel';

/** Changes with what the service has for the day: what comes late takes the place of a new wish. */
const getKey = ({ date, applyLeave, preferenceLeave, preferenceTime }: ShiftPreferenceDay) =>
  [date, applyLeave?.leaveApplyId, preferenceLeave?.id, preferenceTime?.id].join();

function DayPanel({ setting }: { setting: TeacherApplySettingEx }) {
  const { currentRecord } = useTeacherShiftPreferenceContext();
  const [chosen, setChosen] = useState<DayChoice>();
  const leaveEnable = setting.status === TeacherApplyPatternStatus.IsPublic;
  const isSaved = isPreferenceSaved(currentRecord);
  const holdsLeave = !!currentRecord.applyLeave || !!currentRecord.preferenceLeave;
  const currentChoice = chosen ?? ((isSaved ? holdsLeave : leaveEnable) ? 'leave' : 'time');
  const choice = !isSaved && (
    <ChoicePanel
      currentChoice={currentChoice}
      leaveEnable={leaveEnable}
      onChoiceChange={setChosen}
    />
  );
  return currentChoice === 'leave' ? (
    <LeaveApplicationPanel choice={choice} setting={setting} />
  ) : (
    <PreferenceTimePanel choice={choice} />
  );
}

/** What the teacher wishes for one day: rest, or a time to work. */
export function DailyPreferenceModal() {
  const { width, height } = useWindowDimensions();
  const { currentRecord, applySetting, shiftInputModalVisible } =
    useTeacherShiftPreferenceContext();
  if (!applySetting) return null;
  return (
    <Overlay
      useKeyboardAvoidingView
      isVisible={shiftInputModalVisible}
      overlayStyle={[styles.dialog, { width: width * 0.9, height: height * 0.7 }]}
    >
      <DayPanel key={getKey(currentRecord)} setting={applySetting} />
    </Overlay>
  );
}

const styles = StyleSheet.create({ dialog: { padding: 0, borderRadius: 16, overflow: 'hidden' } });
