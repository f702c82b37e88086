import {
  AttendState,
  type ClassRecord,
  type ClassRecordConfirmInfo,
  getStates,
  type KidAttendance,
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

/**
 * As it is sent: the service wants to hear of all kids but those who are present and count as present already,
 * by what their parents have announced, too.
 */
export function toRequest(
  record: ClassRecord,
  changes: RecordDraft,
  announced: readonly KidAttendance[] = [],
): ClassRecord {
  const changed = layOver(record, changes);
  const kids = changed.kidAttendDetails ?? [];
  const known = [...kids, ...(record.kidAttendDetails ?? []), ...announced];
  const named = known.filter(({ attendState }) => attendState !== AttendState.attend);
  const ids = new Set(named.map(({ id }) => id));
  return { ...changed, kidAttendDetails: kids.filter(({ id }) => ids.has(id)) };
}

export type Author = Pick<ContextTeacher, 'id' | 'name'>;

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
