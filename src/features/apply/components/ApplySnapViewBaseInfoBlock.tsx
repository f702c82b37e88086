import { dateFormat } from '@/common/dates';
import { customLeftPad } from '@/common/text';
import { FieldGroup, FieldRow } from '@/components/Card';
import { i18nKeys } from '@/i18n';
import type { ApplyMonthlySnapDetail, ShownSnap } from '../types';

const format = (date: string | null | undefined, pattern: string) =>
  date ? dateFormat(date, pattern) : '';

function getPeriod({ periodName, startDate, endDate }: ApplyMonthlySnapDetail['record']) {
  return `${periodName}（${format(startDate, 'MM/dd')} ～ ${format(endDate, 'MM/dd')}）`;
}

/** Who has applied for what, and when. */
export const ApplySnapViewBaseInfoBlock = ({ snap, isDaySnap }: ShownSnap) => (
  <FieldGroup>
    <FieldRow label={i18nKeys.APPLY_MANAGEMENT_APPLY_ITEMS} value={snap.group.name} />
    {isDaySnap ? (
      <FieldRow
        label={i18nKeys.APPLY_MANAGEMENT_APPLY_USED_DAY_LABEL}
        value={format(snap.record.usedDay, 'yyyy/MM/dd')}
      />
    ) : (
      <FieldRow label={i18nKeys.QK_PERIOD} value={getPeriod(snap.record)} />
    )}
    <FieldRow label={i18nKeys.QK_KID_NAME} value={snap.kidName} />
    <FieldRow label={i18nKeys.QK_FURI_GANA} value={snap.kidFutiGana} />
    <FieldRow label={i18nKeys.QK_KID_CLASS_CODE} value={customLeftPad(snap.kidClassCode, 2)} />
    <FieldRow label={i18nKeys.QK_CLASS} value={snap.className} />
    <FieldRow
      label={i18nKeys.APPLY_MANAGEMENT_APPLY_DATE}
      value={format(snap.createdAt, 'MM/dd HH:mm')}
    />
    <FieldRow
      label={i18nKeys.APPLY_MANAGEMENT_APPLY_SNAP_PUBLIC_DATE}
      value={format(snap.publicDate, 'MM/dd HH:mm')}
    />
  </FieldGroup>
);
