import type { ClassRecord, ClassRecordConfirmInfo } from '@/core/records/classRecords';
import type { ContextTeacher } from '@/core/teacher';
import { getChangedKids, getKidsToSend } from './kidStates';

type Author = Pick<ContextTeacher, 'id' | 'name'>;

/** Who approves a record now; nobody takes the approval back. */
export const stampConfirmation = (teacher?: Author): ClassRecordConfirmInfo => ({
  confirmId: teacher?.id ?? null,
  confirmName: teacher?.name ?? null,
  confirmDate: teacher ? new Date().toISOString() : null,
});

export interface RecordChange {
  record: ClassRecord;
  /** The record without the changes. */
  initRecord: ClassRecord;
  teacher: Author;
}

const texts = ['weather', 'specialRecord', 'item1', 'item2', 'item3', 'item4'] as const;

/** The changed record as it is sent: an approval and a change of the content each have a stamp of their own. */
export function stampUpdate({ record, initRecord, teacher }: RecordChange): ClassRecord {
  const kids = record.kidAttendDetails ?? [];
  const kidsBefore = initRecord.kidAttendDetails ?? [];
  const isRewritten =
    texts.some((member) => record[member] !== initRecord[member]) ||
    getChangedKids(kids, kidsBefore).length > 0;
  return {
    ...record,
    ...(record.isConfirmed !== initRecord.isConfirmed &&
      stampConfirmation(record.isConfirmed ? teacher : undefined)),
    ...(isRewritten && {
      updateId: teacher.id,
      updateName: teacher.name,
      updateDate: new Date().toISOString(),
    }),
    kidAttendDetails: getKidsToSend(kids, kidsBefore),
  };
}
