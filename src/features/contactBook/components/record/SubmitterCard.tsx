import { ContactBookRecordType } from '@/common/constant/contactBook';
import { dateFormat, type DateLike } from '@/common/dates';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { ContactBookRecord } from '../../types';
import { Card } from './Card';
import { Row } from './Row';

const formatTime = (time: DateLike) => dateFormat(time, 'yyyy/MM/dd HH:mm');

interface FactProps {
  label: string;
  value?: string | null;
  suffix?: string;
  hideBorder?: boolean;
}

const Fact = ({ label, value, suffix, hideBorder }: FactProps) => (
  <Row hideBorder={hideBorder} vertical="auto">
    <Text style={{ color: colors.text.secondary }}>{label}</Text>
    <Text suffix={suffix}>{value ?? ''}</Text>
  </Row>
);

/** Who wrote the record, and when it went where. */
export function SubmitterCard({ record }: { record: ContactBookRecord }) {
  const { publicTime, submissionTime, isDraft } = record;
  const isTeacher = record.type === ContactBookRecordType.Teacher;
  return (
    <Card>
      <Fact
        hideBorder
        label={
          isTeacher
            ? i18nKeys.CONTACT_BOOK_TEACHER_SUBMITTER
            : i18nKeys.CONTACT_BOOK_PARENT_SUBMITTER
        }
        value={isTeacher ? record.teacherName : record.guardianName}
      />
      {isTeacher && (
        <Fact
          label={i18nKeys.CONTACT_BOOK_CREATE_TIME}
          value={submissionTime && formatTime(submissionTime)}
        />
      )}
      {!!publicTime && (
        <Fact
          label={
            isTeacher ? i18nKeys.CONTACT_BOOK_PUBLISH_TIME : i18nKeys.CONTACT_BOOK_SUBMISSION_TIME
          }
          suffix={isDraft ? i18nKeys.CONTACT_BOOK_SCHEDULE_PUBLIC_MARKER : ''}
          value={formatTime(publicTime)}
        />
      )}
    </Card>
  );
}
