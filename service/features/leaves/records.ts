import type { LeaveBusChoice, LeaveHistoryEntry, LeaveRecord } from '@/core/records/leave';
import { buses } from '../../data/buses.ts';
import { dayFrom, earlier, workYearOf } from '../../data/dates.ts';
import type { Kid } from '../../data/kids.ts';
import { leaveReasons } from '../../data/masterData.ts';
import type { Start } from '../../data/shared.ts';

/** The numbers of the service. */
export const leaveStatus = { unconfirmed: 0, confirmed: 1 } as const;
export const leaveAction = { submit: 0, agree: 1, update: 2, agent: 3, createdTask: 99 } as const;
export const leaveContent = { absent: 0, late: 1, early: 2, bus: 3 } as const;

type NamesOfKid = 'kidName' | 'kidNickName' | 'furiGana' | 'class' | 'course';

/** A leave contact without the names that follow from its kid. */
export interface Leave extends Omit<LeaveRecord, NamesOfKid> {
  institutionId: number;
  sendTime: string;
  history: LeaveHistoryEntry[];
}

const memos = {
  [leaveContent.absent]: ['昨夜から熱があるため、お休みします。', '家族の用事でお休みします。', ''],
  [leaveContent.late]: ['病院に寄ってから、10時ごろ登園します。', '寝坊しました。少し遅れます。'],
  [leaveContent.early]: ['14時にお迎えにあがります。', '歯医者のため早めに帰ります。'],
  [leaveContent.bus]: ['帰りは祖母が迎えに行きます。', '今日は自転車で送ります。'],
};

/** Unconfirmed contacts of each institution. */
const WAITING = 8;

function busChoices(kid: Kid): LeaveBusChoice[] {
  const bus = buses.find(({ id }) => id === kid.busId);
  if (!bus) return [];
  const byBusList: LeaveBusChoice['byBusList'] = [
    { tag: 1, isByBus: 0 },
    { tag: 2, isByBus: 0 },
  ];
  return [{ busId: bus.id, busName: bus.name, byBusList }];
}

/**
 * What parents announced: confirmed contacts of the last year, and in each institution as many that
 * wait on every day of the year, half of them for today.
 */
export function createLeaves({ random, today, institutions, kids, teachers }: Start) {
  const leaves: Leave[] = [];
  const present = kids.filter((kid) => kid.withdrawDate === null && kid.classId !== null);

  function add(kid: Kid, date: Date, isWaiting: boolean) {
    const { absent, late, early, bus } = leaveContent;
    const content = random.pick(kid.busId ? [absent, late, early, bus] : [absent, late, early]);
    const days = content === leaveContent.absent && random.chance(0.2) ? random.between(1, 3) : 0;
    const sent = earlier(dayFrom(date, 0, 7, random.between(0, 59)), today);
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
      memo: random.pick(memos[content]),
      sendTime: sent.toISOString(),
      status: isWaiting ? leaveStatus.unconfirmed : leaveStatus.confirmed,
      year: workYearOf(date),
      byBusDetail: busChoices(kid),
      history: isWaiting ? [submitted] : [submitted, agreed],
    });
  }

  for (let offset = -365; offset <= 0; offset++) {
    const date = dayFrom(today, offset);
    if (date.getDay() === 0) continue;
    for (let count = random.between(0, 3); count > 0; count--)
      add(random.pick(present), date, false);
  }
  for (const { id } of institutions) {
    const own = present.filter(({ institutionId }) => institutionId === id);
    const step = Math.floor(own.length / WAITING);
    for (let index = 0; index < WAITING; index++) {
      const kid = own[index * step];
      if (kid) add(kid, dayFrom(today, Math.max(0, index - WAITING / 2 + 1)), true);
    }
  }
  return leaves;
}
