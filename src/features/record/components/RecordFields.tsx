import type { ReactNode } from 'react';
import { FieldGroup, FieldRow } from '@/components/Card';
import type { AttendState, ClassRecord, KidAttendance } from '@/core/records/classRecords';
import { i18nKeys } from '@/i18n';
import type { RecordSetting } from '../queries';
import type { RecordDraft, Written } from '../recordDraft';
import { ITEM_LENGTH, SPECIAL_LENGTH } from '../recordItems';
import { RecordAttend } from './fields/RecordAttend';
import { RecordDate } from './fields/RecordDate';
import { RecordText } from './fields/RecordText';
import { RecordWeather } from './fields/RecordWeather';

interface RecordFieldsProps {
  /** Takes the place of the class and the day, where they can be chosen. */
  head?: ReactNode;
  record?: ClassRecord;
  /** The kids as the service has them. */
  loadedKids?: KidAttendance[] | null;
  setting: RecordSetting;
  disabled?: boolean;
  /** Makes the record a form. */
  onChange?: (changes: RecordDraft) => void;
}

/** All that a record tells, to be read or to be written. */
export function RecordFields({
  head,
  record,
  loadedKids,
  setting: { isShowWeather, isShowSpecialRecord, shownItems },
  disabled,
  onChange,
}: RecordFieldsProps) {
  const write = (written: Written) => onChange?.(written);
  const edit = (member: keyof Written) => onChange && ((text: string) => write({ [member]: text }));
  /** The state is not a number where none was chosen. */
  const chooseState = (kidId: number, state: number) =>
    onChange?.({ [kidId]: Number.isInteger(state) ? (state as AttendState) : null });
  // A form stays in place while the record of another class loads.
  const hasTexts = record !== undefined || onChange !== undefined;
  return (
    <>
      <FieldGroup>
        {head ?? <RecordPlace record={record} />}
        {hasTexts && isShowWeather && (
          <RecordWeather
            disabled={disabled}
            onChangeWeather={edit('weather')}
            weather={record?.weather}
          />
        )}
      </FieldGroup>
      {record && (
        <RecordAttend
          disabled={disabled}
          kidAttendList={record.kidAttendDetails}
          loadedKids={loadedKids}
          onChangedAttendState={onChange && chooseState}
        />
      )}
      {hasTexts && isShowSpecialRecord && (
        <FieldGroup>
          <RecordText
            disabled={disabled}
            label={i18nKeys.CLASS_RECORD_SPECIAL_RECORDER}
            maxLength={SPECIAL_LENGTH}
            onChangeText={edit('specialRecord')}
            value={record?.specialRecord}
          />
        </FieldGroup>
      )}
      {hasTexts && shownItems.length > 0 && (
        <FieldGroup title={i18nKeys.CLASS_RECORD_ITEM_TITLE}>
          {shownItems.map(({ type, label }) => (
            <RecordText
              key={type}
              disabled={disabled}
              label={label}
              maxLength={ITEM_LENGTH}
              onChangeText={edit(type)}
              value={record?.[type]}
            />
          ))}
        </FieldGroup>
      )}
    </>
  );
}

const RecordPlace = ({ record }: { record?: ClassRecord }) => (
  <>
    <FieldRow label={i18nKeys.LABEL_CLASS_SELECTOR} value={record?.className} />
    {record && <RecordDate recordDate={record.recordDate} />}
  </>
);
