import { dateFormat } from '@/common/dates';
import { FieldGroup, FieldRow } from '@/components/Card';
import type { ClassRecord } from '@/core/records/classRecords';
import { i18nKeys } from '@/i18n';

interface RecordCreatorProps {
  record?: ClassRecord;
  isShowConfirmRecord: boolean;
}

const write = (name?: string | null, date?: string | null) =>
  `${name ?? ''} ${date ? dateFormat(date, 'yyyy/MM/dd HH:mm') : ''}`;

/** Who has written, changed and approved a record, and when. */
export const RecordCreator = ({ record, isShowConfirmRecord }: RecordCreatorProps) => (
  <FieldGroup>
    <FieldRow
      label={i18nKeys.CLASS_RECORD_CREATOR}
      value={write(record?.creatorName, record?.createdDate)}
    />
    <FieldRow
      label={i18nKeys.CLASS_RECORD_UPDATER}
      value={write(record?.updateName, record?.updateDate)}
    />
    {isShowConfirmRecord && (
      <FieldRow
        label={i18nKeys.CLASS_RECORD_CONFIRM}
        value={write(record?.confirmName, record?.confirmDate)}
      />
    )}
  </FieldGroup>
);
