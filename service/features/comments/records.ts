import type { CommentRecord } from '@/core/records/comments';
import { dayFrom, earlier } from '../../data/dates.ts';
import type { Kid } from '../../data/kids.ts';
import { commentReplies } from '../../data/masterData.ts';
import { hasNoPlace } from '../../data/people.ts';
import type { Start } from '../../data/shared.ts';

/** A comment without the names that follow from its kid. */
export interface Comment extends Omit<CommentRecord, 'kidName' | 'kidNickName' | 'class' | 'club'> {
  institutionId: number;
}

const subjects: [string, string][] = [
  ['体調について', '昨日から少し咳が出ています。園での様子はいかがでしょうか。'],
  ['体調について', '家で転んで膝をすりむきました。絆創膏を貼っています。'],
  ['持ち物について', '水筒を忘れてしまいました。お昼に届けてもよろしいですか。'],
  ['持ち物について', '上履きのサイズが小さくなったので、新しいものを持たせました。'],
  ['給食について', 'にんじんを食べられたと喜んで話してくれました。ありがとうございます。'],
  ['行事について', '来週の遠足には、雨具も持たせたほうがよいでしょうか。'],
];

/** Parents' comments of the last year; on every day as many wait for an answer. */
export function createComments({ random, today, institutions, kids, teachers }: Start) {
  const comments: Comment[] = [];

  function add(kid: Kid, sent: Date, isAnswered: boolean) {
    const [title, content] = random.pick(subjects);
    const teacher = random.pick(teachers.filter((t) => t.institutionId === kid.institutionId));
    const response = {
      text: random.pick(commentReplies),
      teacherId: teacher.id,
      creator: teacher.name,
      created: new Date(sent.getTime() + 45 * 60_000).toISOString(),
    };
    const imageUrl = `nursery:/public/pictures/photo/${random.between(1, 9)}`;
    comments.push({
      id: 60_001 + comments.length,
      institutionId: kid.institutionId,
      kidId: kid.id,
      sendTime: sent.toISOString(),
      title,
      content,
      attachment: random.chance(0.2) ? [{ imageUrl }] : [],
      isResponse: isAnswered ? 1 : 0,
      response: isAnswered ? response : undefined,
      memo: random.chance(0.1) ? 'お迎えのときに口頭でもお伝えする。' : '',
    });
  }

  for (let offset = -365; offset < -2; offset += random.between(0, 2)) {
    add(random.pick(kids), dayFrom(today, offset, random.between(7, 19)), true);
  }
  for (const { id } of institutions) {
    const own = kids.filter((kid) => kid.institutionId === id && !hasNoPlace(kid));
    for (const kid of [own[3], own[10]]) {
      if (kid) add(kid, earlier(dayFrom(today, 0, 7, random.between(0, 59)), today), false);
    }
  }
  for (const kid of kids.filter(hasNoPlace)) add(kid, dayFrom(today, -1, 18), false);
  return comments;
}
