/*
 * Makes up the comments that the service starts with. A loop over the past year adds answered ones
 * up to three days ago, then come the ones that wait: two kids of each institution this morning,
 * and every kid without a place since yesterday evening. All pass through add, which numbers them
 * by the length of the growing list.
 */
import type { CommentRecord } from '@/core/records/comments';
import { dayFrom, earlier } from '../../data/dates.ts';
import type { Kid } from '../../data/kids.ts';
import { hasNoPlace } from '../../data/people.ts';
import type { Start } from '../../data/shared.ts';
import { samples } from './samples.ts';

/** A comment without the names that follow from its kid. */
export interface Comment extends Omit<CommentRecord, 'kidName' | 'kidNickName' | 'class' | 'club'> {
  /**
   * Kept so that comments can be narrowed to one institution; it is removed before a comment is
   * sent out.
   */
  institutionId: number;
}

/** Parents' comments of the last year; on every day as many wait for an answer. */
export function createComments({ random, today, institutions, kids, teachers }: Start) {
  const comments: Comment[] = [];

  // The default draws a sample only when the caller gives none. The answering teacher comes from
  // the kid's institution, and the answer follows 45 minutes later: sent at 9:10, answered at
  // 9:55.
  function add(kid: Kid, sent: Date, isAnswered: boolean, sample = random.pick(samples)) {
    const { title, content, reply, photos = 0 } = sample;
    const teacher = random.pick(teachers.filter((t) => t.institutionId === kid.institutionId));
    const response = {
      text: reply,
      teacherId: teacher.id,
      creator: teacher.name,
      created: new Date(sent.getTime() + 45 * 60_000).toISOString(),
    };
    comments.push({
      id: 60_001 + comments.length,
      institutionId: kid.institutionId,
      kidId: kid.id,
      sendTime: sent.toISOString(),
      title,
      content,
      attachment: Array.from({ length: photos }, (_, index) => ({
        imageUrl: `nursery:/public/pictures/photo/${index + 1}`,
      })),
      isResponse: isAnswered ? 1 : 0,
      response: isAnswered ? response : undefined,
      memo: random.chance(0.1) ? 'お迎えのときに口頭でもお伝えする。' : '',
    });
  }

  // A step of 0 puts another comment on the same day. The last possible offset is -3.
  for (let offset = -365; offset < -2; offset += random.between(0, 2)) {
    add(random.pick(kids), dayFrom(today, offset, random.between(7, 19)), true);
  }
  // One after the other, since nobody asks the same on one morning.
  const questions = samples.filter(({ reply }) => reply !== ' ').toReversed();
  // Each add lengthens the list by one, so calls in a row take neighbouring questions: with 200
  // comments and 6 questions, index 2 and then 3.
  const wait = (kid: Kid, sent: Date) =>
    add(kid, sent, false, questions[comments.length % questions.length]);
  for (const { id } of institutions) {
    const own = kids.filter((kid) => kid.institutionId === id && !hasNoPlace(kid));
    // An institution with fewer than eleven such kids lacks one or both, hence the check below.
    for (const kid of [own[3], own[10]]) {
      if (kid) wait(kid, earlier(dayFrom(today, 0, 7, random.between(0, 59)), today));
    }
  }
  for (const kid of kids.filter(hasNoPlace)) wait(kid, dayFrom(today, -1, 18));
  return comments;
}
