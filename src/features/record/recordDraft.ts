import {
  AttendState,
  type ClassRecord,
  type ClassRecordConfirmInfo,
  getStates,
  type KidStates,
  withStates,
} from '@/core/records/classRecords';
import type { ContextTeacher } from '@/core/teacher';

const members = [
  'weather',
  'specialRecord',
  'item1',
  'item2',
  'item3',
  'item4',
  'isConfirmed',
] as const;
export type Written = Partial<Pick<ClassRecord, (typeof members)[number]>>;

/** What is changed in a record: what is written in it, and the state of each kid by the kid's id. */
export type RecordDraft = Written & KidStates;

const pickWritten = (from: Written): Written =>
  Object.fromEntries(members.flatMap((name) => (name in from ? [[name, from[name]]] : [])));

/** In which several write. */
export const recordTexts = ['specialRecord', 'item1', 'item2', 'item3', 'item4'] as const;

export const toDraft = (record?: ClassRecord): RecordDraft => ({
  ...pickWritten(record ?? {}),
  ...getStates(record?.kidAttendDetails),
});

/** The record with the changes over it. */
export const layOver = (record: ClassRecord, changes: RecordDraft): ClassRecord => ({
  ...record,
  ...pickWritten(changes),
  kidAttendDetails: record.kidAttendDetails && withStates(record.kidAttendDetails, changes),
});

/** As it is sent: the service wants to hear of all kids but those who are present as before. */
export function toRequest(record: ClassRecord, changes: RecordDraft): ClassRecord {
  const changed = layOver(record, changes);
  return {
    ...changed,
    kidAttendDetails: (changed.kidAttendDetails ?? []).filter(
      ({ id, attendState }) => id in changes || attendState !== AttendState.attend,
    ),
  };
}

type Author = Pick<ContextTeacher, 'id' | 'name'>;

/** Who approves a record now; nobody takes the approval back. */
export const stampConfirmation = (teacher?: Author): ClassRecordConfirmInfo => ({
  confirmId: teacher?.id ?? null,
  confirmName: teacher?.name ?? null,
  confirmDate: teacher ? new Date().toISOString() : null,
});

/** The changed record as it is sent: an approval and a change of the content each have a stamp of their own. */
export function toUpdate(record: ClassRecord, changes: RecordDraft, teacher: Author): ClassRecord {
  const { isConfirmed, ...content } = changes;
  return {
    ...toRequest(record, changes),
    ...(isConfirmed !== undefined && stampConfirmation(isConfirmed ? teacher : undefined)),
    ...(Object.keys(content).length > 0 && {
      updateId: teacher.id,
      updateName: teacher.name,
      updateDate: new Date().toISOString(),
    }),
  };
}
