import { FieldRow } from '@/components/Card';
import { CheckBox } from '@/components/CheckBox';
import { i18nKeys, useTranslate } from '@/i18n';
import type { SnapTimeRange } from './getTimeRange';
import type { SnapForm } from './snapForm';
import { TimeRange } from './TimeRange';

interface TimeRowsProps {
  /** A text key. */
  label: string;
  range: SnapTimeRange;
  value: SnapForm['goSchool'];
  onChange: (value: SnapForm['goSchool']) => void;
}

/** Whether the kid is brought or fetched at a time of its own, and at which. */
export function TimeRows({ label, range, value, onChange }: TimeRowsProps) {
  const translate = useTranslate();
  return (
    <>
      <FieldRow label={label}>
        <CheckBox
          accessibilityLabel={`${translate(label)} ${translate(i18nKeys.APPLY_MANAGEMENT_USE)}`}
          checked={value.isUsed}
          iconRight
          onPress={(isUsed) => onChange({ ...value, isUsed })}
          text={i18nKeys.APPLY_MANAGEMENT_USE}
        />
      </FieldRow>
      {value.isUsed && (
        <FieldRow>
          <TimeRange
            handleChangeTime={(time) => onChange({ ...value, ...time })}
            time={value}
            timeRange={range}
          />
        </FieldRow>
      )}
    </>
  );
}
