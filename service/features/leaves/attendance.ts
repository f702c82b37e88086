import type { AttendState } from '@/core/records/classRecords';
import type { ByBusStatus } from '@/core/records/leave';
import type { NurseryData } from '../../data/index.ts';
import { leaveContent } from './records.ts';

/** The numbers of the service. */
export const attendState = {
  nil: 0,
  attend: 1,
  sick: 2,
  casual: 3,
  late: 5,
  leaveEarly: 6,
  paused: 8,
  funeral: 9,
  publicAffairs: 10,
  lateAndLeaveEarly: 11,
} as const satisfies Partial<typeof AttendState>;

/** The reasons of an absence, by their codes, that are no illness. */
const absenceStates = new Map<number | null | undefined, AttendState>([
  [4, attendState.casual],
  [5, attendState.paused],
  [6, attendState.funeral],
]);

/** The leave contacts of a kid for a day ("yyyy-MM-dd"): an absence first, then as they came. */
export function leavesOn(data: NurseryData, kidId: number, date: string) {
  const noon = new Date(`${date}T12:00:00`).toISOString();
  return data.leaves
    .filter(
      (leave) =>
        leave.kidId === kidId && leave.leaveStartDate <= noon && leave.leaveEndDate >= noon,
    )
    .sort((a, b) => Math.min(a.content, 1) - Math.min(b.content, 1));
}

/** How the kid attends on the day, as far as it has been announced. */
export function announcedState(data: NurseryData, kidId: number, date: string): AttendState {
  const leaves = leavesOn(data, kidId, date);
  const has = (wanted: number) => leaves.some(({ content }) => content === wanted);
  if (has(leaveContent.absent)) return absenceStates.get(leaves[0]?.reason) ?? attendState.sick;
  if (has(leaveContent.late) && has(leaveContent.early)) return attendState.lateAndLeaveEarly;
  if (has(leaveContent.late)) return attendState.late;
  return has(leaveContent.early) ? attendState.leaveEarly : attendState.attend;
}

/** Whether the kid rides the bus in a direction on the day; nothing where nobody has announced it. */
export function announcedRide(
  data: NurseryData,
  ride: { kidId: number; busId: number; tag: 1 | 2 },
  date: string,
): ByBusStatus | undefined {
  return leavesOn(data, ride.kidId, date)
    .flatMap(({ byBusDetail }) => byBusDetail ?? [])
    .find(({ busId }) => busId === ride.busId)
    ?.byBusList.find(({ tag }) => tag === ride.tag)?.isByBus;
}
