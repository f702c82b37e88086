import { ContactBookRecordType } from '@/common/constant/contactBook';
import { dateFormat, type DateLike } from '@/common/dates';
import { FieldRow } from '@/components/Card';
import { i18nKeys, useTranslate } from '@/i18n';
import type { ContactBookRecord } from '../../types';
import { Card } from './Card';

const formatTime = (time: DateLike) => dateFormat(time, 'yyyy/MM/dd HH:mm');

/** Who wrote the record, and when it went where. */
export function SubmitterCard({ record }: { record: ContactBookRecord }) {
  const translate = useTranslate();
  const { publicTime, submissionTime, isDraft } = record;
  const marker = isDraft ? translate(i18nKeys.CONTACT_BOOK_SCHEDULE_PUBLIC_MARKER) : '';
  const isTeacher = record.type === ContactBookRecordType.Teacher;
  return (
    <Card>
      <FieldRow
        label={
          isTeacher
            ? i18nKeys.CONTACT_BOOK_TEACHER_SUBMITTER
            : i18nKeys.CONTACT_BOOK_PARENT_SUBMITTER
        }
        value={isTeacher ? record.teacherName : record.guardianName}
      />
      {isTeacher && (
        <FieldRow
          label={i18nKeys.CONTACT_BOOK_CREATE_TIME}
          value={submissionTime && formatTime(submissionTime)}
        />
      )}
      {!!publicTime && (
        <FieldRow
          label={
            isTeacher ? i18nKeys.CONTACT_BOOK_PUBLISH_TIME : i18nKeys.CONTACT_BOOK_SUBMISSION_TIME
          }
          value={formatTime(publicTime) + marker}
        />
      )}
    </Card>
  );
}
