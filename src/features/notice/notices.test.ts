import type { ContextInstitution } from '@/core/teacher';
import { buildNotice } from './form/buildNotice';
import { merges } from './form/merges';
import { createNoticeForm, type NoticeForm } from './form/noticeForm';
import { getNoticeDeleteLogContent, getNoticeUpsertLogContent } from './operationLog';
import { getReceiveListWithPhone } from './receivers';
import { type NoticeContentBlock, NoticeStatus } from './types';

const institution = { id: 301, shortName: 'ひだまり' } as ContextInstitution;
const teacher = { id: 7, name: '小山 千鶴', type: 1 };
const kid = { id: 1, name: '林 湊', nickName: 'みなと', isNotWithdrawKidOfThisYear: true };
const cocs = {
  isAll: false,
  classes: [{ id: 11, name: 'りす組', type: 'class' }],
  clubs: [{ id: 51, name: 'サッカー', type: 'club' }],
} as unknown as NoticeForm['receivers']['cocs'];

const build = (changes: Partial<NoticeForm> = {}, isSaveAsDraft = false) =>
  buildNotice({
    institution,
    teacher,
    form: {
      ...createNoticeForm(new Date(2026, 5, 10)),
      receivers: { receiveType: 1, cocs },
      ...changes,
    },
    isSaveAsDraft,
    kids: [kid],
  });

test.each([
  ['a "b" <c> & \'d\'', `<p>a &quot;b&quot; &lt;c&gt; &amp; 'd'</p>`],
  ['x\ny\n', '<p>x<br>y<br></p>'],
  [' \u3000\n', ''],
])('the text %j becomes %j', (text, html) => {
  const notice = build({ contentList: [{ type: 'text', content: text }] });
  expect(notice.content).toBe(html);
  expect(notice.textContent).toBe(html && `${text}\r\n`);
});

test.each([
  ['a1/b', 'a/b', 'a/b1', 'a1/b1'],
  ['a/c', 'a/b/c', 'a1/b/c', 'a1/c'],
  ['a。b。/c', 'a。', 'a。d。', 'a。b。d。/c'],
  ['a/c', 'a', 'a|b/d', 'a|b/c/d'],
  ['a/#2', 'a/#1', 'a1/#1/#3', 'a1/#2/#3'],
])('the body %s, changed from %s to %s, becomes %s', (newest, before, after, merged) => {
  const toPiece = (content: string): NoticeContentBlock =>
    content.startsWith('#')
      ? { type: 'image', content: { size: 1, url: content, storageName: '', fileName: '' } }
      : { type: 'text', content: content.replaceAll('|', '\n') };
  const [one = [], two = [], three = [], result] = [newest, before, after, merged].map((body) =>
    body.split('/').map(toPiece),
  );
  expect(merges.contentList(one, two, three)).toEqual(result);
});

test('a picture stands in the body, not in the plain text', () => {
  const content = { size: 1, url: 'https://a/b?c="d"', storageName: 'b', fileName: 'c.jpg' };
  const contentList = [{ type: 'image', content } as const, { type: 'text', content: '' } as const];
  expect(build({ contentList, title: '\u3000遠足 ' })).toMatchObject({
    content: '<p><img src= "https://a/b?c=&quot;d&quot;"></p>',
    textContent: '',
    contentList: [contentList[0]],
    title: '遠足',
  });
});

const schedule = { isAuto: true, sendTime: new Date(2026, 5, 10) };

test.each([
  ['now', {}, false, NoticeStatus.Sent, undefined],
  ['later', { schedule }, false, NoticeStatus.Scheduled, schedule.sendTime.getTime()],
  ['as a draft', { schedule }, true, NoticeStatus.Draft, schedule.sendTime.getTime()],
])('sent %s', (_, changes, isDraft, status, sendTime) => {
  expect(build(changes, isDraft)).toMatchObject({ status, sendTime });
});

test('the operation log tells who gets what, and when', () => {
  const notice = build({ title: '遠足', schedule, importance: 1, rangeType: 2 });
  expect(Object.entries(getNoticeUpsertLogContent(notice, true, NoticeStatus.Draft))).toEqual([
    ['操作', '下書き編集'],
    ['状態', '予約送信'],
    ['重要度', '緊急'],
    ['宛先（クラス）', 'りす組、サッカー'],
    ['タイトル', '遠足'],
    ['メール同時送信オプション', '全員に送信'],
    ['予約送信', '2026/06/10 00:00:00'],
  ]);
  expect(getNoticeUpsertLogContent(build({ receivers: { receiveType: 0 } }), false)).toMatchObject({
    操作: '新規',
    '宛先（園児）': '林 湊',
  });
  const sent = { status: NoticeStatus.Sent, title: '遠足', isAuto: false };
  expect(getNoticeDeleteLogContent(sent)).toEqual({
    操作: '削除',
    状態: '送信済',
    タイトル: '遠足',
  });
});

test('a kid is reached by the first guardian with a phone, and has not read without a seal', () => {
  const receiverStudent = [
    { kidId: 1, kidName: '', parent: [{ phone: '' }, { phone: '2' }, { phone: '3' }] },
    { kidId: 2, kidName: '', parent: [{ phone: null }] },
  ];
  const rows = [{ kidId: 1, isSeal: true }, { kidId: 2 }, { kidId: 3, isSeal: false }];
  expect(getReceiveListWithPhone({ receiverStudent }, rows)).toEqual([
    { kidId: 1, phone: '2', isSeal: true },
    { kidId: 2, phone: '', isSeal: false },
    { kidId: 3, phone: '', isSeal: false },
  ]);
});
