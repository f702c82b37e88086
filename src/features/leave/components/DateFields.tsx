import { Pressable } from 'react-native';
import { dateFormat } from '@/common/dates';
import { DatePicker } from '@/components/pickers/DatePicker';
import { Text } from '@/components/Text';
import { weekDayText } from '@/core/texts';
import { i18nKeys, useTranslate } from '@/i18n';
import type { LeaveEditorState } from '../leaveReducer';
import type { LeaveDispatch } from '../useLeaveForm';
import { ChoiceRow } from './ChoiceRow';

interface DateFieldsProps {
  form: LeaveEditorState;
  dispatch: LeaveDispatch;
  isLocked: boolean;
}

const fields = [
  { type: 'startDate', label: i18nKeys.LEAVE_LABEL_COMMON_START_DATE },
  { type: 'endDate', label: i18nKeys.LEAVE_LABEL_COMMON_END_DATE },
] as const;

/** "2026/06/10 水曜日" */
function DateText({ date }: { date: Date }) {
  const translate = useTranslate();
  return <Text>{`${dateFormat(date, 'yyyy/MM/dd')} ${translate(weekDayText(date))}`}</Text>;
}

/** The first and the last day. */
export function DateFields({ form, dispatch, isLocked }: DateFieldsProps) {
  const { isVisible, value } = form.datePicker;
  return (
    <>
      {fields.map(({ type, label }) => (
        <Pressable
          key={type}
          accessibilityRole={isLocked ? undefined : 'button'}
          disabled={isLocked}
          onPress={() => dispatch({ type: 'showDatePicker', payload: type })}
        >
          <ChoiceRow isLocked={isLocked} label={label}>
            <DateText date={form.selected[type]} />
          </ChoiceRow>
        </Pressable>
      ))}
      <DatePicker
        initValue={value}
        mode="date"
        onCancel={() => dispatch({ type: 'cancelDatePicker' })}
        onOk={(payload) => dispatch({ type: 'confirmDatePicker', payload })}
        show={isVisible}
      />
    </>
  );
}
