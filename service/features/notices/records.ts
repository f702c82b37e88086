/*
 * Makes the labels, templates and notices of each institution out of fixed samples. createNotices
 * walks the samples once per institution: getTimes dates the notice, the places in the sample pick
 * sender, classes and kids, createBlocks turns the body into blocks, and planSeals plans who reads
 * it and when. Labels are built anew wherever they are needed and still match, because their ids
 * come from positions alone. Minutes and file sizes come from the one random of the start, so
 * adding or moving a draw changes the values after it.
 */
import type { NewNotice, NoticeLabel, NoticeRecord } from '@/features/notice/types';
import { dayFrom, earlier } from '../../data/dates.ts';
import type { Kid } from '../../data/kids.ts';
import { createRandom } from '../../data/random.ts';
import type { Start } from '../../data/shared.ts';
import { sampleUrl } from '../../samples.ts';
import { labels, type Sample, samples, templates } from './samples.ts';

type Kept =
  | 'status'
  | 'isAuto'
  | 'importance'
  | 'title'
  | 'content'
  | 'sender'
  | 'receiveType'
  | 'rangeType'
  | 'attachments';

export interface Notice extends Pick<NoticeRecord, Kept> {
  id: number;
  institutionId: number;
  labelIds: number[];
  contentList: NonNullable<NoticeRecord['contentList']>;
  createTime: string;
  sendTime: string | null;
  updateTime: string;
  /** The service could not send it at its time. */
  isStuck?: boolean;
  receiverClass: NewNotice['receiverClass'];
  receiverStudent: { kidId: number; kidName: string; nickName?: string | null | undefined }[];
  /** When the guardians of a kid open the notice. */
  seals: Record<number, string>;
}

export interface Label extends NoticeLabel {
  institutionId: number;
}

/** Some guardians read at once, some in the evening, and a few never. */
export function planSeals(id: number, kids: { kidId: number }[], sent: Date): Notice['seals'] {
  const random = createRandom(`seals ${id}`);
  const times = kids.flatMap(({ kidId }) => {
    // The power spreads the readers unevenly: an exponent of -1 is half a minute, 5 is 32 minutes,
    // and 12 would be 4096 minutes, almost three days. The result may therefore lie after today.
    const minutes = 2 ** random.between(-1, 12);
    const time = new Date(sent.getTime() + minutes * 60_000).toISOString();
    // The pair sits in an outer array because flatMap removes one level; an empty array leaves the
    // kid without a seal.
    return random.chance(0.93) ? [[kidId, time] as const] : [];
  });
  return Object.fromEntries(times);
}

/**
 * Ids run from 1 in the first institution and from 101 in the second. More than 100 labels would
 * run into the ids of the next institution.
 */
export const createNoticeLabels = ({ institutions }: Start): Label[] =>
  institutions.flatMap(({ id: institutionId }, place) =>
    labels.map((label, index) => ({ ...label, id: place * 100 + index + 1, institutionId })),
  );

/**
 * Keeps the order of the names and drops a name that has no label, without an error.
 */
const idsOf = (names: readonly string[], own: readonly Label[]) =>
  names.flatMap((name) => own.find((label) => label.name === name)?.id ?? []);

export const createNoticeTemplates = (start: Start) =>
  start.institutions.flatMap(({ id: institutionId }, place) => {
    // Label names repeat in each institution, so without this filter the lookup by name would
    // return the ids of the first one.
    const own = createNoticeLabels(start).filter((label) => label.institutionId === institutionId);
    return templates.map(({ labels: names, ...template }, index) => ({
      ...template,
      id: place * 100 + index + 1,
      institutionId,
      labelIds: idsOf(names, own),
    }));
  });

type Block = Notice['contentList'][number];

function createBlocks(body: string[], institution: { id: number }): Block[] {
  return body.map((content) => {
    if (!/^photo-\d+\.jpg$/.test(content)) return { type: 'text', content };
    // The pattern lets through more names than the type knows; the cast only satisfies the
    // compiler, and the real name is passed on.
    const url = sampleUrl(institution, 'notice', content as 'photo-1.jpg');
    const storageName = `notice/v3/${content}`;
    return { type: 'image', content: { size: 384_000, url, storageName, fileName: content } };
  });
}

const toHtml = (block: Block) =>
  block.type === 'text'
    ? `<p>${block.content.replaceAll('\n', '<br>')}</p>`
    : `<p><img src= "${block.content.url}"></p>`;

/** When the notice was written, and when it went out or will. */
function getTimes({ days, isAuto = false, status }: Sample, today: Date, minutes: number) {
  // A negative number of days counts as 0 here, so a notice that waits for a coming day is still
  // written by today.
  const day = earlier(dayFrom(today, -Math.max(days, 0), 7, minutes), today);
  if (status === 'draft') return { created: day, sent: null };
  if (!isAuto) return { created: day, sent: day };
  // With days at 2 it is written four days ago after 16:00 and sent two days ago at 7:30; with -4
  // it goes out in four days.
  return { created: dayFrom(day, -2, 16, minutes), sent: dayFrom(today, -days, 7, 30) };
}

/** The letters of every institution to its families, from two months back to the next days. */
export function createNotices(start: Start): Notice[] {
  const { random, today, institutions, classes, teachers, kids } = start;
  const allLabels = createNoticeLabels(start);
  // Counts on across institutions, so an id is unique among all notices and not just within its
  // institution.
  let lastId = 0;

  return institutions.flatMap((institution) => {
    const isOwn = (record: { institutionId: number }) => record.institutionId === institution.id;
    const staff = teachers.filter(isOwn);
    const ownClasses = classes.filter(isOwn);
    const ownLabels = allLabels.filter(isOwn);
    const present = (kid: Kid) => isOwn(kid) && kid.withdrawDate === null;

    return samples.map((sample): Notice => {
      const {
        from,
        to,
        title,
        body,
        html,
        files = [],
        labels: names = [],
        isAuto = false,
      } = sample;
      const id = ++lastId;
      const { created, sent } = getTimes(sample, today, random.between(0, 59));
      // Places beyond the staff wrap around: 12 among 5 people is place 2. Without staff this is
      // undefined, and the sender gets id 0 and an empty name.
      const sender = staff[from % staff.length];
      const places =
        to === 'all' ? ownClasses.map((_, at) => at) : Array.isArray(to) ? to : [to.of];
      // Places wrap here too: [3, 4, 5] among 4 classes picks 3, 0 and 1. Filtering the classes,
      // not the places, takes a class once even when two places fall on it.
      const chosen = ownClasses.filter((_, at) => places.some((p) => p % ownClasses.length === at));
      const inside = kids.filter(
        (kid) => present(kid) && chosen.some((own) => own.id === kid.classId),
      );
      // An array is an object as well, so the key decides. The typeof test has to come first, as
      // "in" throws on a string.
      const isForKids = typeof to === 'object' && 'kids' in to;
      const receivers = isForKids ? inside.slice(0, to.kids) : inside;
      const receiverStudent = receivers.map(({ id: kidId, name: kidName, nickName }) => {
        return { kidId, kidName, nickName };
      });
      const contentList = createBlocks(body, institution);
      const normalList = chosen.map((own) => ({ classId: own.id, name: own.name }));
      const isSent = sample.status === undefined;
      // Status is 0 for a draft, 1 for a sent notice and 2 for a scheduled one. A scheduled sample
      // with days at 1 is stuck, with -1 it is still waiting.
      return {
        id,
        institutionId: institution.id,
        status: sample.status === 'draft' ? 0 : isSent ? 1 : 2,
        isStuck: sample.status === 'scheduled' && sample.days > 0,
        isAuto,
        importance: sample.isUrgent ? 1 : 0,
        labelIds: idsOf(names, ownLabels),
        title,
        content: html ?? contentList.map(toHtml).join(''),
        contentList,
        attachments: files.map(([fileName, file]) => {
          const size = random.between(40, 900) * 1024;
          return { fileName, url: sampleUrl(institution, 'notice', file), size };
        }),
        sender: { teacherId: sender?.id ?? 0, teacherName: sender?.name ?? '' },
        receiveType: isForKids ? 0 : 1,
        rangeType: sample.isUrgent ? 2 : 1,
        receiverClass: {
          all: to === 'all',
          classList: { normalList: isForKids ? [] : normalList, interestList: [] },
        },
        receiverStudent,
        createTime: created.toISOString(),
        sendTime: sent?.toISOString() ?? null,
        updateTime: created.toISOString(),
        seals: isSent && sent ? planSeals(id, receiverStudent, sent) : {},
      };
    });
  });
}
