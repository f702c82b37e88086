import { getLocalDay } from '@/common/dates';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { FieldRow } from '@/components/Card';
import { WheelPicker } from '@/components/pickers/WheelPicker';
import { TextArea } from '@/components/TextArea';
import { getDateWeekInfo } from '@/core/records/staffApplications';
import { i18nKeys, useTranslate } from '@/i18n';
import { useLeaveStateContext } from './LeaveStateContext';

const MAX_REASON = 250;

/** The worked holiday that a compensatory leave makes up for. */
export function OverTimePicker() {
  const translate = useTranslate();
  const { isEdit, draft, change, leaveSetting, remainHolidayInfo, isLoadingRemainHoliday } =
    useLeaveStateContext();
  const options = (remainHolidayInfo?.remainOvertimeList ?? []).map((day) => {
    const { date, week } = getDateWeekInfo(day);
    return { value: getLocalDay(day), label: `${date}  ${translate(week)}` };
  });
  const title = leaveSetting?.overtimeDateTitle;
  return (
    <FieldRow
      required={leaveSetting?.overtimeDateRequired}
      tips={leaveSetting?.overtimeDateSubTitle}
      label={title}
    >
      {isLoadingRemainHoliday ? (
        <ActivityIndicator size="small" />
      ) : (
        <WheelPicker
          disabled={!isEdit || options.length === 0}
          modalTitle={title}
          onOk={(overtimeDate) => change({ overtimeDate })}
          options={options}
          value={draft.overtimeDate}
        />
      )}
    </FieldRow>
  );
}

export function LeaveReason() {
  const { isEdit, draft, change, leaveSetting } = useLeaveStateContext();
  const title = leaveSetting?.reasonTitle || i18nKeys.QK_REASON;
  const { reason } = draft;
  if (!isEdit) return <FieldRow isBelow={reason !== ''} label={title} value={reason} />;
  return (
    <FieldRow
      isBelow
      required={leaveSetting?.reasonRequired}
      tips={leaveSetting?.reasonSubTitle}
      label={title}
    >
      <TextArea
        height={150}
        maxLength={MAX_REASON}
        onChangeText={(text) => change({ reason: text })}
        place="row"
        placeholder={i18nKeys.TEACHER_ATTENDANCE_INPUT_PLACEHOLDER}
        value={reason}
      />
    </FieldRow>
  );
}
