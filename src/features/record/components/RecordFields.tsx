import type { ReactNode } from 'react';
import { FieldGroup, FieldRow } from '@/components/Card';
import type { ClassRecord, KidAttendance } from '@/core/records/classRecords';
import { i18nKeys } from '@/i18n';
import { ITEM_LENGTH, SPECIAL_LENGTH } from '../checkRecordItemMaxLength';
import type { RecordSetting } from '../queries';
import type { RecordMembers } from '../useRecordUpdateHandlers';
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
  /** Make the record a form. */
  handleChange?: (changed: RecordMembers) => void;
  handleChangedAttendState?: (kidId: number, state: number) => void;
}

/** All that a record tells, to be read or to be written. */
export function RecordFields({
  head,
  record,
  loadedKids,
  setting: { isShowWeather, isShowSpecialRecord, shownItems },
  disabled,
  handleChange,
  handleChangedAttendState,
}: RecordFieldsProps) {
  const edit = (member: keyof RecordMembers) =>
    handleChange && ((text: string) => handleChange({ [member]: text }));
  // A form stays in place while the record of another class loads.
  const hasTexts = record !== undefined || handleChange !== undefined;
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
          onChangedAttendState={handleChangedAttendState}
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
