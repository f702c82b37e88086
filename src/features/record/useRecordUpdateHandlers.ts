import { useHeld } from '@/core/hooks';
import type { AttendState, ClassRecord } from '@/core/records/classRecords';

/** What is written into a record, besides the states of the kids. */
export type RecordMembers = Partial<
  Pick<
    ClassRecord,
    'weather' | 'specialRecord' | 'item1' | 'item2' | 'item3' | 'item4' | 'isConfirmed'
  >
>;

/** What was changed back is no change, and must not hold against that of a colleague. */
const dropSame = (members: RecordMembers, record?: ClassRecord): RecordMembers =>
  Object.fromEntries(
    Object.entries(members).filter(
      ([name, value]) => value !== record?.[name as keyof RecordMembers],
    ),
  );

interface Scope {
  /** Another one drops what was written. */
  members?: unknown;
  /** Another one drops the states that were chosen. */
  kids?: unknown;
}

/**
 * A record under what has been changed in it. Only the changes are kept: whatever the service brings
 * meanwhile comes in below them.
 */
export function useRecordUpdateHandlers(record: ClassRecord | undefined, scope: Scope = {}) {
  const [members, setMembers] = useHeld(true, scope.members, (): RecordMembers => ({}));
  const [states, setStates] = useHeld(
    true,
    scope.kids,
    () => new Map<number, AttendState | null>(),
  );
  const editRecord: ClassRecord | undefined = record && {
    ...record,
    ...members,
    kidAttendDetails: record.kidAttendDetails?.map((kid) =>
      states.has(kid.id) ? { ...kid, attendState: states.get(kid.id) } : kid,
    ),
  };
  return {
    editRecord,
    handleChange: (changed: RecordMembers) =>
      setMembers((last) => dropSame({ ...last, ...changed }, record)),
    /** The state is not a number where none was chosen. */
    handleChangedAttendState: (kidId: number, state: number) =>
      setStates((last) =>
        new Map(last).set(kidId, Number.isInteger(state) ? (state as AttendState) : null),
      ),
  };
}
