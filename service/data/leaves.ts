import { buses } from './buses.ts';
import { dayFrom, earlier, workYearOf } from './dates.ts';
import type { Kid } from './kids.ts';
import { leaveReasons } from './masterData.ts';
import type { Random } from './random.ts';
import type { Teacher } from './teachers.ts';

/** The numbers of the service. */
export const leaveStatus = { unconfirmed: 0, confirmed: 1 };
export const leaveAction = { submit: 0, agree: 1, update: 2, agent: 3 };
export const leaveContent = { absent: 0, late: 1, early: 2, bus: 3 };

export interface LeaveHistory {
  action: number;
  actionUserId: number;
  actionUser: string;
  actionTeacherName?: string;
  actionTime: string;
}

export interface BusChoice {
  busId: number;
  busName: string;
  byBusList: { tag: number; isByBus?: number }[];
}

export interface Leave {
  id: number;
  institutionId: number;
  kidId: number;
  content: number;
  reason?: number;
  leaveStartDate: string;
  leaveEndDate: string;
  memo: string;
  sendTime: string;
  status: number;
  year: number;
  byBusDetail: BusChoice[];
  history: LeaveHistory[];
}

const memos = {
  [leaveContent.absent]: ['昨夜から熱があるため、お休みします。', '家族の用事でお休みします。', ''],
  [leaveContent.late]: ['病院に寄ってから、10時ごろ登園します。', '寝坊しました。少し遅れます。'],
  [leaveContent.early]: ['14時にお迎えにあがります。', '歯医者のため早めに帰ります。'],
  [leaveContent.bus]: ['帰りは祖母が迎えに行きます。', '今日は自転車で送ります。'],
};

function busChoices(kid: Kid): BusChoice[] {
  const bus = buses.find(({ id }) => id === kid.busId);
  if (!bus) return [];
  const byBusList = [
    { tag: 1, isByBus: 0 },
    { tag: 2, isByBus: 0 },
  ];
  return [{ busId: bus.id, busName: bus.name, byBusList }];
}

/** What parents announced in the last year and for the next two weeks; the newest are unconfirmed. */
export function createLeaves(random: Random, today: Date, kids: Kid[], teachers: Teacher[]) {
  const leaves: Leave[] = [];
  const present = kids.filter((kid) => kid.withdrawDate === null && kid.classId !== null);
  for (let offset = -365; offset <= 14; offset++) {
    const date = dayFrom(today, offset);
    if (date.getDay() === 0) continue;
    const count = offset === 0 ? 7 : random.between(0, offset > 0 ? 1 : 3);
    for (let index = 0; index < count; index++) {
      const kid = random.pick(present);
      const content = random.between(0, kid.busId ? 3 : 2);
      const isNew = offset > 0 || (offset === 0 && index > 2);
      const days = content === leaveContent.absent && random.chance(0.2) ? random.between(1, 3) : 0;
      const announced = dayFrom(date, offset > 0 ? -1 - offset : 0, 7, random.between(0, 59));
      const sent = earlier(announced, today);
      const submitted = {
        action: leaveAction.submit,
        actionUserId: 90_000 + kid.id,
        actionUser: kid.contacts[0]?.name ?? '',
        actionTime: sent.toISOString(),
      };
      const teacher = random.pick(teachers.filter((t) => t.institutionId === kid.institutionId));
      const agreed = {
        action: leaveAction.agree,
        actionUserId: teacher.id,
        actionUser: teacher.name,
        actionTeacherName: teacher.name,
        actionTime: new Date(sent.getTime() + 15 * 60_000).toISOString(),
      };
      leaves.push({
        id: 50_001 + leaves.length,
        institutionId: kid.institutionId,
        kidId: kid.id,
        content,
        reason: content === leaveContent.absent ? random.pick(leaveReasons).code : undefined,
        leaveStartDate: date.toISOString(),
        leaveEndDate: new Date(dayFrom(date, days + 1).getTime() - 1000).toISOString(),
        memo: random.pick(memos[content] ?? ['']),
        sendTime: sent.toISOString(),
        status: isNew ? leaveStatus.unconfirmed : leaveStatus.confirmed,
        year: workYearOf(date),
        byBusDetail: busChoices(kid),
        history: isNew ? [submitted] : [submitted, agreed],
      });
    }
  }
  return leaves;
}
