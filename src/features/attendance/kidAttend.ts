import type { BizLogContent } from '@/common/bizLog';
import { AttendState, type KidAttendance, NameDisplay } from '@/core/records/classRecords';
import { ATTEND_STATE_SET, ATTEND_SUMMARY_STATE_COLOR_MAP } from './attendStates';

/** What lists of attendance read of a kid. */
export interface KidRow {
  id: number;
  /** Absent when nothing is recorded, not a number when that was chosen. */
  attendState?: number | null;
  /** Listed, but without a state of its own. */
  notAtSchool?: boolean;
}

/** As the institution names its kids; not each of them has a reading. */
export const getKidName = ({ name, furiGana }: KidAttendance, nameDisplay: NameDisplay) =>
  (nameDisplay === NameDisplay.furiGana && furiGana) || name;

interface StateGroup<Kid> {
  state: number;
  kids: Kid[];
  color?: string;
}

export const getAttentCount = (kids: readonly KidRow[]) =>
  kids.filter(({ attendState, notAtSchool }) => !notAtSchool && ATTEND_STATE_SET.has(attendState))
    .length;

/** Late and leaving early comes after each of the two alone. */
const placeOf = (state: number) => (state === AttendState.lateAndLeaveEarly ? 6.5 : state);

/** The kids by their state, and how many are present. */
export function useKidAttend<Kid extends KidRow>({
  kidAttendList,
}: {
  kidAttendList: readonly Kid[];
}) {
  const groups = new Map<number, Kid[]>();
  for (const kid of kidAttendList) {
    const { attendState, notAtSchool } = kid;
    if (notAtSchool || !attendState) continue;
    groups.set(attendState, [...(groups.get(attendState) ?? []), kid]);
  }
  const attendList = [...groups]
    .map(([state, kids]): StateGroup<Kid> => {
      return { state, kids, color: ATTEND_SUMMARY_STATE_COLOR_MAP[state] };
    })
    .sort((a, b) => placeOf(a.state) - placeOf(b.state));
  return { attendList, attendCount: getAttentCount(kidAttendList) };
}

/** What the institution reads about a change. */
export const getAttendUpsertContent = (
  operation: string,
  day: string,
  kidNames: string,
): BizLogContent => ({ 操作: operation, 日付: day, 園児: kidNames });
