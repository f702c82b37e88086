import { ApplyCategoryType, ApplyMethod } from '@/common/constant';
import { dateFormat } from '@/common/dates';
import { customLeftPad } from '@/common/text';
import { FieldGroup, FieldRow } from '@/components/Card';
import { useDateWithWeekStr } from '@/core/hooks';
import { HtmlView } from '@/features/files';
import { i18nKeys, useTranslate } from '@/i18n';
import { StatusPill } from '../../../components/StatusPill';
import { DaycareMapper } from '../../../statuses';
import type { ApplyDayRecord, ApplyGroup } from '../../../types';
import { getAcceptanceText } from './acceptance';

interface RecordBasePanelProps {
  group: ApplyGroup;
  record: ApplyDayRecord;
}

/** What is offered, and when parents can apply for it. */
export function RecordBasePanel({ group, record }: RecordBasePanelProps) {
  const translate = useTranslate();
  const { allowKidCount, applyCategoryType, applyMethod, daycareType, publishDate } = group;
  const isDaycare = applyCategoryType === ApplyCategoryType.ExtendDaycare;
  const autoStop = group.kidCountAutoStop
    ? translate(i18nKeys.APPLY_MANAGEMENT_APPLY_AUTO_STOP)
    : '';
  const begin = {
    type: group.applyDateType,
    date: group.applyDate,
    time: group.applyDatetime,
    days: group.applyBeforeDays,
  };
  const end = {
    type: group.applyEndDateType,
    date: group.endDate,
    time: group.endDatetime,
    days: group.applyEndDays,
  };
  return (
    <FieldGroup>
      <FieldRow label={i18nKeys.QK_DATE} value={useDateWithWeekStr(record.usedDay)} />
      <FieldRow label={i18nKeys.QK_CODE} value={customLeftPad(group.code, 3)} />
      <FieldRow
        label={i18nKeys.APPLY_MANAGEMENT_APPLY_ITEMS_LABEL}
        value={group.shortName || group.name}
      />
      <FieldRow label={i18nKeys.APPLY_MANAGEMENT_APPLY_STATUS}>
        <StatusPill status={record.status} />
      </FieldRow>
      <FieldRow
        label={i18nKeys.APPLY_MANAGEMENT_APPLY_DARE_TYPE}
        value={isDaycare && daycareType ? DaycareMapper[daycareType]?.name : ''}
      />
      <FieldRow isBelow label={i18nKeys.APPLY_MANAGEMENT_APPLY_CONTENT_LABEL}>
        <HtmlView html={group.content ?? ''} />
      </FieldRow>
      <FieldRow
        label={i18nKeys.APPLY_MANAGEMENT_APPLY_METHOD}
        value={
          applyMethod === ApplyMethod.Auto
            ? i18nKeys.APPLY_MANAGEMENT_APPLY_METHOD_AUTO
            : i18nKeys.APPLY_MANAGEMENT_APPLY_METHOD_MANUAL
        }
      />
      <FieldRow
        label={i18nKeys.APPLY_MANAGEMENT_APPLY_COUNT_FIXED}
        value={allowKidCount ? `${group.kidCount ?? 0}人${autoStop}` : ''}
      />
      <FieldRow
        label={i18nKeys.APPLY_MANAGEMENT_APPLY_PUBLIC_DATE}
        value={publishDate ? dateFormat(publishDate, 'yyyy/MM/dd HH:mm') : ''}
      />
      <FieldRow
        label={i18nKeys.APPLY_MANAGEMENT_APPLY_ACCEPT_DATE}
        value={getAcceptanceText(begin, translate)}
      />
      <FieldRow
        label={i18nKeys.APPLY_MANAGEMENT_APPLY_END_DATE}
        value={getAcceptanceText(end, translate)}
      />
    </FieldGroup>
  );
}
