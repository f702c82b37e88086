import { DaycareType } from '@/common/constant';
import { FieldGroup, FieldRow } from '@/components/Card';
import { i18nKeys, useTranslate } from '@/i18n';
import { DaycareMapper } from '../statuses';
import type { ApplyMonthlySnapDetail, ApplySnapDetail, ShownSnap } from '../types';
import { FlagRow } from './FlagRow';
import { HealthRows } from './HealthRows';

const NOT_USED = i18nKeys.APPLY_MANAGEMENT_DO_NOT_USE;

/** The times of the day, as far as the item asks for them. */
function DayTimes({ snap }: { snap: ApplySnapDetail }) {
  const { detail, daycareType } = snap.group;
  return (
    <>
      {!!detail.goSchoolDate?.length && (
        <FieldRow
          label={i18nKeys.APPLY_MANAGEMENT_APPLY_GO_SCHOOL_LABEL}
          value={snap.goSchoolDate || NOT_USED}
        />
      )}
      {!!detail.leaveSchoolDate?.length && (
        <FieldRow
          label={i18nKeys.APPLY_MANAGEMENT_APPLY_LEAVE_SCHOOL_LABEL}
          value={snap.leaveSchoolDate || NOT_USED}
        />
      )}
      {daycareType === DaycareType.HolidayDaycare && (
        <FieldRow
          label={i18nKeys.APPLY_MANAGEMENT_APPLY_HOLIDAY_LABEL}
          value={snap.holiday?.replace(',', '~') || NOT_USED}
        />
      )}
    </>
  );
}

/** "07:30 ～ 09:00、16:00 ～ 18:00" */
function getRuleTime({ daycareType, ...rule }: ApplyMonthlySnapDetail['ruleDetail']) {
  const format = (start?: string | null, end?: string | null) =>
    `${start?.slice(0, 5) ?? ''} ～ ${end?.slice(0, 5) ?? ''}`;
  const first = format(rule.startTime, rule.endTime);
  if (daycareType !== DaycareType.NormalDaycare) return first;
  return `${first}、${format(rule.startTime2, rule.endTime2)}`;
}

/** What was chosen, and what must not be forgotten about the kid. */
export function ApplySnapViewAdvanceInfoBlock({ snap, isDaySnap }: ShownSnap) {
  const translate = useTranslate();
  const { detail } = snap.group;
  return (
    <FieldGroup>
      {isDaySnap ? (
        <DayTimes snap={snap} />
      ) : (
        <FieldRow
          label={i18nKeys.QK_TIME}
          value={`${getRuleTime(snap.ruleDetail)}（${translate(DaycareMapper[snap.ruleDetail.daycareType]?.alias)}）`}
        />
      )}
      {!!detail.snack && (
        <FlagRow label={i18nKeys.APPLY_MANAGEMENT_APPLY_SNACK} value={snap.snack} />
      )}
      {!!detail.eatSurvey && (
        <FlagRow label={i18nKeys.APPLY_MANAGEMENT_APPLY_EAT} value={snap.eatSurvey} />
      )}
      {!!detail.milkSurvey && (
        <FlagRow label={i18nKeys.APPLY_MANAGEMENT_APPLY_MILK} value={snap.milkSurvey} />
      )}
      {!!detail.extraClassroom?.length && (
        <FieldRow
          label={i18nKeys.APPLY_MANAGEMENT_APPLY_EXTEND_CLASS_LABEL}
          value={snap.extraClassroom}
        />
      )}
      {!!detail.remark && (
        <FieldRow
          isBelow
          label={i18nKeys.APPLY_MANAGEMENT_APPLY_REMARK_LABEL}
          value={snap.remark}
        />
      )}
      <HealthRows snap={snap} />
    </FieldGroup>
  );
}
