import { AttendState, type KidAttendance } from '@/core/records/classRecords';
import { KidAttendList } from '@/features/attendance';

interface RecordAttendProps {
  kidAttendList?: KidAttendance[] | null;
  /** The kids as the service has them. */
  loadedKids?: KidAttendance[] | null;
  disabled?: boolean;
  /** Lets the states be chosen. */
  onChangedAttendState?: (kidId: number, state: number) => void;
}

const noKids: KidAttendance[] = [];
const doNothing = () => {};
/** Whether nobody is missing, late or leaves early. */
export const isAllAttend = (kids: readonly KidAttendance[]) =>
  !kids.some(({ attendState }) => Number(attendState) > AttendState.attend);
const getKidName = ({ name, nickName }: KidAttendance) =>
  nickName ? `${name}(${nickName})` : name;

/** Who was there; the kids are in sight at once when somebody was not. */
export const RecordAttend = ({
  kidAttendList,
  loadedKids,
  disabled,
  onChangedAttendState,
}: RecordAttendProps) => (
  <KidAttendList
    disabled={disabled}
    getKidDisplayName={getKidName}
    hasFlodIcon
    hasShadow
    isEdit={onChangedAttendState !== undefined}
    // By what was loaded: a choice must not fold the kids away under the finger.
    isOpenDetail={!isAllAttend(loadedKids ?? noKids)}
    kidAttendanceList={kidAttendList ?? noKids}
    onChangedAttendState={onChangedAttendState ?? doNothing}
  />
);
