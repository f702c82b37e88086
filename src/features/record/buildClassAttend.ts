import type { ClassRecord } from '@/core/records/classRecords';
import type { ClassAttendance } from '@/features/attendance';

/** A record as a card of the list. */
export interface RecordCard extends ClassAttendance {
  recordId: number;
  isConfirmed?: boolean;
}

export const buildClassAttend = (record: ClassRecord): RecordCard => ({
  recordId: record.id ?? 0,
  isConfirmed: record.isConfirmed,
  classId: record.classId,
  // The card names who has written the record, whoever has changed it since.
  lastUpdate: {
    time: record.createdDate ?? '',
    updateTeacherId: record.creator,
    updateTeacherName: record.creatorName,
    updateFromFunc: 'classrecord',
  },
  kids: record.kidAttendDetails ?? [],
});
