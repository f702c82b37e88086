import { Pressable } from 'react-native';
import { dateFormat } from '@/common/dates';
import { DatePicker } from '@/components/pickers/DatePicker';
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

/** The first and the last day. */
export function DateFields({ form, dispatch, isLocked }: DateFieldsProps) {
  const translate = useTranslate();
  const { isVisible, value } = form.datePicker;
  return (
    <>
      {fields.map(({ type, label }) => {
        const day = form.selected[type];
        return (
          <Pressable
            key={type}
            accessibilityRole={isLocked ? undefined : 'button'}
            disabled={isLocked}
            onPress={() => dispatch({ type: 'showDatePicker', payload: type })}
          >
            <ChoiceRow
              isLocked={isLocked}
              label={label}
              value={`${dateFormat(day, 'yyyy/MM/dd')} ${translate(weekDayText(day))}`}
            />
          </Pressable>
        );
      })}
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
