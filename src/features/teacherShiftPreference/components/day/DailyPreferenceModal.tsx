import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { TeacherApplyPatternStatus } from '@/common/constant';
import { useAskBeforeLeaving } from '@/components/form';
import { useOnGoBack } from '@/components/goBack';
import { Overlay } from '@/components/Overlay';
import { i18nKeys } from '@/i18n';
import { useTeacherShiftPreferenceContext } from '../../context';
import { isPreferenceSaved } from '../../rules';
import { LeaveApplicationPanel } from '../leave/LeaveApplicationPanel';
import { LeaveStateContextProvider } from '../leave/LeaveStateContext';
import { ChoicePanel } from './ChoicePanel';
import { PreferenceTimePanel } from './PreferenceTimePanel';

function DayPanel() {
  const { currentRecord, applySetting, dayInput, changeDayInput } =
    useTeacherShiftPreferenceContext();
  const leaveEnable = applySetting?.status === TeacherApplyPatternStatus.IsPublic;
  const recordIsSaved = isPreferenceSaved(currentRecord);
  const holdsLeave = !!currentRecord.applyLeave || !!currentRecord.preferenceLeave;
  const currentChoice =
    dayInput.choice ?? ((recordIsSaved ? holdsLeave : leaveEnable) ? 'leave' : 'time');
  const choice = !recordIsSaved && (
    <ChoicePanel
      currentChoice={currentChoice}
      leaveEnable={leaveEnable}
      // Each begins anew.
      onChoiceChange={(chosen) =>
        changeDayInput({ choice: chosen, leave: undefined, timeRange: undefined })
      }
    />
  );
  return currentChoice === 'leave' ? (
    <LeaveStateContextProvider>
      <LeaveApplicationPanel choice={choice} />
    </LeaveStateContextProvider>
  ) : (
    <PreferenceTimePanel choice={choice} />
  );
}

/** What the teacher wishes for one day: rest, or a time to work. */
export function DailyPreferenceModal() {
  const { width, height } = useWindowDimensions();
  // A pressed notification opens its screen; what was entered waits here.
  const isFocused = useIsFocused();
  const { currentRecord, dayInput, shiftInputModalVisible } = useTeacherShiftPreferenceContext();
  const askBeforeLeaving = useAskBeforeLeaving(i18nKeys.QK_TEACHER_PREFERENCE);
  useOnGoBack(shiftInputModalVisible && dayInput.isEdit ? askBeforeLeaving : undefined);
  return (
    <Overlay
      useKeyboardAvoidingView
      isVisible={shiftInputModalVisible && isFocused}
      overlayStyle={[styles.dialog, { width: width * 0.9, height: height * 0.7 }]}
    >
      <DayPanel key={currentRecord.date} />
    </Overlay>
  );
}

const styles = StyleSheet.create({ dialog: { padding: 0, borderRadius: 16, overflow: 'hidden' } });
