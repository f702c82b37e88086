import type { LeaveBusChoice, LeaveHistoryEntry, LeaveRecord } from '@/core/records/leave';
import { buses } from '../../data/buses.ts';
import { dayFrom, earlier, workYearOf } from '../../data/dates.ts';
import type { Kid } from '../../data/kids.ts';
import { leaveReasons } from '../../data/masterData.ts';
import type { Random } from '../../data/random.ts';
import type { Start } from '../../data/shared.ts';
import type { Teacher } from '../../data/teachers.ts';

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

/** What a member of staff has done; parents have a name as users, too. */
export const historyEntry = (
  teacher: Pick<Teacher, 'id'>,
  action: LeaveHistoryEntry['action'],
  time: Date,
  actionTeacherName: string,
): LeaveHistoryEntry => ({
  action,
  actionUserId: teacher.id,
  actionUser: '',
  actionTeacherName,
  actionTime: time.toISOString(),
});

const { absent, late, early, bus } = leaveContent;

/** What parents write, about an absence by the code of its reason. */
const absenceMemos: Record<number, string[]> = {
  1: [
    '昨夜から38度の熱があるため、お休みします。',
    '朝の検温で37.8度ありました。様子を見ます。',
    '',
  ],
  2: ['せきがひどいので、念のためお休みします。', '鼻水が続いているので、小児科を受診します。'],
  3: ['夜中に2回吐きました。\n落ち着くまでお休みします。', ''],
  4: ['家族の用事でお休みします。', '祖父母の家へ行くため、お休みします。'],
  5: ['インフルエンザA型と診断されました。\n登園許可が出ましたら、またご連絡します。'],
  6: ['忌引のため、お休みします。'],
};
const memos: Record<number, string[]> = {
  [late]: ['病院に寄ってから、10時ごろ登園します。', '寝坊しました。少し遅れます。'],
  [early]: ['14時にお迎えにあがります。', '歯医者のため早めに帰ります。'],
  [bus]: ['帰りは祖母が迎えに行きます。', '今日は自転車で送ります。'],
};

/** The day that lies so many days ahead, and on a Sunday the one after it. */
function openDay(today: Date, days: number) {
  const date = dayFrom(today, days);
  return date.getDay() === 0 && days > 0 ? dayFrom(date, 1) : date;
}

/** Unconfirmed contacts of each institution. */
const WAITING = 8;
/** Of these, the ones that a member of staff has taken by telephone. */
const BY_TELEPHONE = [0, 4];

function busChoices(random: Random, kid: Kid, content: Leave['content']): LeaveBusChoice[] {
  const ridden = buses.find(({ id }) => id === kid.busId);
  if (!ridden) return [];
  const { id: busId, name: busName, busLimit } = ridden;
  const isByBus = () => (content === absent || random.chance(0.5) ? 0 : 1);
  const tags = ([1, 2] as const).filter((tag) => busLimit === 0 || busLimit === tag);
  return [{ busId, busName, byBusList: tags.map((tag) => ({ tag, isByBus: isByBus() })) }];
}

/**
 * What parents announced: confirmed contacts of the last year, and in each institution as many that
 * wait on every day of the year, half of them for today.
 */
export function createLeaves({ random, today, institutions, kids, teachers }: Start) {
  const leaves: Leave[] = [];
  const present = kids.filter((kid) => kid.withdrawDate === null && kid.classId !== null);
  const isAnnounced = (kid: Kid, date: Date) =>
    leaves.some(({ kidId, leaveEndDate }) => kidId === kid.id && new Date(leaveEndDate) > date);

  function add(kid: Kid, date: Date, isWaiting: boolean, caller?: Teacher) {
    const content = random.pick([absent, absent, absent, late, early, kid.busId ? bus : late]);
    const reason = content === absent ? random.pick(leaveReasons).code : undefined;
    const texts = reason === undefined ? memos[content] : absenceMemos[reason];
    const isLong = reason === 5 || (content === absent && random.chance(0.2));
    const sent = earlier(dayFrom(earlier(date, today), 0, 7, random.between(0, 59)), today);
    const parent = kid.contacts[0]?.name ?? '';
    const staff = teachers.filter((teacher) => teacher.institutionId === kid.institutionId);
    const entry = (action: LeaveHistoryEntry['action'], { id, name }: Teacher, minutes: number) =>
      historyEntry({ id }, action, new Date(sent.getTime() + minutes * 60_000), name);
    const submitted = {
      action: leaveAction.submit,
      actionUserId: 90_000 + kid.id,
      actionUser: parent,
      actionTime: sent.toISOString(),
    };
    const first = caller ? entry(leaveAction.agent, caller, 0) : submitted;
    leaves.push({
      id: 50_001 + leaves.length,
      institutionId: kid.institutionId,
      kidId: kid.id,
      content,
      reason,
      leaveStartDate: date.toISOString(),
      leaveEndDate: new Date(
        dayFrom(date, 1 + (isLong ? random.between(1, 3) : 0)).getTime() - 1000,
      ).toISOString(),
      memo: random.pick(texts ?? ['']),
      sendTime: sent.toISOString(),
      status: isWaiting ? leaveStatus.unconfirmed : leaveStatus.confirmed,
      year: workYearOf(date),
      byBusDetail: busChoices(random, kid, content),
      history: isWaiting ? [first] : [first, entry(leaveAction.agree, random.pick(staff), 15)],
    });
  }

  for (let offset = -365; offset <= 0; offset++) {
    const date = dayFrom(today, offset);
    if (date.getDay() === 0) continue;
    const isRecent = offset > -30;
    for (let count = random.between(isRecent ? 2 : 0, isRecent ? 6 : 3); count > 0; count--) {
      const kid = random.pick(present);
      if (!isAnnounced(kid, date)) add(kid, date, false);
    }
  }
  for (const { id } of institutions) {
    const others = present.filter((kid) => kid.institutionId === id && !isAnnounced(kid, today));
    const step = Math.floor(others.length / WAITING);
    const staff = teachers.filter(({ institutionId }) => institutionId === id);
    for (let index = 0; index < WAITING; index++) {
      const kid = others[index * step];
      const date = openDay(today, Math.max(0, index - WAITING / 2 + 1));
      if (kid) add(kid, date, true, staff[BY_TELEPHONE.indexOf(index)]);
    }
  }
  // Each day some of those who ride the first bus do not, or not both ways.
  const riders = present.filter((kid) => kid.busId === buses[0]?.id && !isAnnounced(kid, today));
  for (const kid of riders.filter((_, index) => index % 4 === 1)) add(kid, today, false);
  return leaves;
}
