import type { TaskRecord, TaskStaffRef, TaskTargetStaff } from '@/features/task/types';
import { dayFrom, earlier } from '../../data/dates.ts';
import { createRandom } from '../../data/random.ts';
import type { Start } from '../../data/shared.ts';
import type { Teacher } from '../../data/teachers.ts';
import { sampleUrl } from '../../samples.ts';
import { createEvents } from '../calendar/events.ts';
import { createComments } from '../comments/records.ts';
import { createLeaves } from '../leaves/records.ts';
import { samples } from './samples.ts';

export interface Task extends TaskRecord {
  institutionId: number;
}

/** Ids look as the service's database gives them. */
export const objectId = (number: number) => `5eed${number.toString(16).padStart(20, '0')}`;

/** What the service calls itself where it has written a task. */
export const service: TaskStaffRef = { StaffId: 0, StaffName: 'system', StaffAvatar: '' };

export const toTarget = ({ StaffId, StaffName }: TaskStaffRef): TaskTargetStaff => ({
  StaffId,
  StaffName,
  LastReadTime: null,
  DoneTime: null,
  isFavorite: false,
});

const refTo = ({ id, name }: Teacher): TaskStaffRef => ({
  StaffId: id,
  StaffName: name,
  StaffAvatar: '',
});

const toHtml = (text: string) => `<p>${text.replaceAll('\n', '</p><p>')}</p>`;

const activities = {
  shared: { id: 'training-2', url: 'nursery:/public/sp/message-2?from=', channel: 'stuff' },
  expired: { id: 'open-day-1', url: 'nursery:/public/sp/message-1?from=', channel: 'guardian' },
};

/** What can be seen of shared activities; one that is missing has expired. */
export const createActivities = () => [
  { _id: activities.shared.id, title: '研修会「乳児の午睡と安全」' },
];

/** The records that tasks are about: the newest of their kind in the institution. */
function createSubjects(start: Start) {
  const leaves = createLeaves({ ...start, random: createRandom('leaves') });
  const comments = createComments({ ...start, random: createRandom('comments') });
  const events = createEvents({ ...start, random: createRandom('events') });
  const nameOf = (kidId = 0) => start.kids.find(({ id }) => id === kidId)?.name ?? '';

  return (about: (typeof samples)[number]['about'], institutionId: number) => {
    const isOwn = (record: { institutionId: number }) => record.institutionId === institutionId;
    const link = (Brief: string, key: string, params: object) => ({
      Brief,
      Uri: `${key}://${JSON.stringify(params)}`,
    });
    if (about === 'leave') {
      const leave = leaves.findLast(isOwn);
      const brief = `${nameOf(leave?.kidId)}の保護者からの欠席連絡`;
      return link(brief, 'leave-detail', { leaveId: leave?.id });
    }
    if (about === 'comment') {
      const comment = comments.findLast(isOwn);
      const brief = `${nameOf(comment?.kidId)}の保護者からのメッセージ`;
      return link(brief, 'comment-detail', { commentId: comment?.id });
    }
    if (about === 'kid') {
      const kid = start.kids.find((own) => isOwn(own) && own.memo.includes('アレルギー'));
      const brief = `${kid?.name}${kid?.gender === 0 ? 'くん' : 'ちゃん'}の基本情報`;
      return link(brief, 'kid-Detail', { kidId: kid?.id });
    }
    if (about === 'event') {
      const isAhead = ({ startDate }: { startDate: string }) =>
        startDate > start.today.toISOString();
      const event = events.find((own) => isOwn(own) && isAhead(own));
      return link(event?.title ?? '', 'calendar-detail', { eventId: event?._id });
    }
    return undefined;
  };
}

/** The board of every institution, from today back over two months. */
export function createTasks(start: Start): Task[] {
  const { random, today, institutions, teachers, teams } = start;
  const subjectOf = createSubjects(start);
  let lastId = 0;

  return institutions.flatMap((institution) => {
    const staff = teachers.filter(({ institutionId }) => institutionId === institution.id);
    const at = (place: number) => staff[place % staff.length] ?? staff[0];
    const refAt = (place: number) => {
      const member = at(place);
      return member ? refTo(member) : service;
    };

    return samples.map((sample): Task => {
      const { days, from, to, text, files = [], replies = [], topDays, about, activity } = sample;
      const created = earlier(dayFrom(today, -days, 8, random.between(0, 59)), today);
      const after = (minutes: number) =>
        earlier(new Date(created.getTime() + minutes * 60_000), today).toISOString();
      const team = teams.find((own) => own.institutionId === institution.id && own.name === to);
      const members = team
        ? staff.filter(({ id, isWithdraw }) => team.teacherIds.includes(id) && !isWithdraw)
        : [...new Set(typeof to === 'string' ? [] : to.map(at))].filter((member) => !!member);
      const isOld = days > 2;
      const isOpen = sample.isOpen ?? false;

      return {
        _id: objectId(++lastId),
        institutionId: institution.id,
        Content: toHtml(text),
        Created: created.toISOString(),
        Creator: from === undefined ? service : refAt(from),
        TargetType: 'staff',
        TargetByStaff: members.map((member, index) => {
          const isRead = !sample.isNew && (isOld || index < 2 || random.chance(0.5));
          return {
            ...toTarget(refTo(member)),
            LastReadTime: isRead ? after(20 + index * 7) : null,
            DoneTime: isRead && isOpen && random.chance(0.6) ? after(90 + index * 11) : null,
            isFavorite: isRead && random.chance(0.2),
          };
        }),
        teacherTeams: team ? [{ teamId: team.id, name: team.name }] : [],
        Attachments: files.map((name) => ({
          FileName: name,
          Url: sampleUrl(institution, 'task', name as 'letter.pdf'),
          size: random.between(40, 900) * 1024,
          version: 2,
        })),
        Replies: replies.map(([writer, answer], index) => ({
          _id: objectId(++lastId),
          ReplyContent: toHtml(answer),
          ReplyAttachments: [],
          ReplyCreator: refAt(writer),
          ReplyLastModified: after(45 + index * 30),
        })),
        RelatedItem: subjectOf(about, institution.id),
        extra: activity && activities[activity],
        isTop: topDays !== undefined,
        topExpiredDate: topDays === undefined ? undefined : dayFrom(created, topDays).toISOString(),
        isAutoCreate: from === undefined,
        isMarkDone: isOpen ? 0 : 1,
      };
    });
  });
}
