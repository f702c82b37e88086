import { getPageInfoOfRelatedItem } from './relatedItems';
import { getTopStatus, isPicture, procTask } from './taskState';
import { convertContentToHtml, getCompactContent, getTypedAt } from './taskText';
import type { TaskRecord } from './types';

test.each([
  ['A<B\nC', '<p>A&lt;B</p><p>C</p>'],
  ['a\n\nb', '<p>a</p><p></p><p>b</p>'],
  [`</p> & "'`, '<p>&lt;/p&gt; &amp; &quot;&apos;</p>'],
  ['', '<p></p>'],
])('%j is stored as paragraphs and comes back as it was typed', (text, html) => {
  expect(convertContentToHtml(text)).toBe(html);
  expect(getCompactContent(html)).toBe(text);
});

test.each([
  ['lists', '<p>x &amp; y</p><ul><li>1</li><li>2</li></ul>', 'x & y\n1\n2'],
  ['styles on one line', '<STYLE>p{}</STYLE><p>a</p>', 'a'],
  ['styles over several lines', '<style>p{\n}</style><p>a</p>', 'p{\n}a'],
  ['a sign that opens no tag', '<p>1 < 2</p>', '1 < 2'],
  ['nothing', null, ''],
])('the text of other clients may hold %s', (_, html, text) => {
  expect(getCompactContent(html)).toBe(text);
});

test('a task is important until its time has come', () => {
  const inOneMinute = new Date(Date.now() + 60_000).toISOString();
  const aMinuteAgo = new Date(Date.now() - 60_000).toISOString();
  expect(getTopStatus(true, inOneMinute)).toBe('top');
  expect(getTopStatus(true, aMinuteAgo)).toBe('expiredTop');
  expect(getTopStatus(true, null)).toBe('expiredTop');
  expect(getTopStatus(false, inOneMinute)).toBe('noTop');
});

test('a task that another client wrote without its creator is still a task', () => {
  const task = { Replies: [], isAutoCreate: true } as unknown as TaskRecord;
  expect(procTask(task).Creator.StaffName).toBe('QK_QUENDOLARK');
  expect(procTask({ ...task, isAutoCreate: false, Creator: null! }).Creator.StaffName).toBe('');
});

test('pictures are known by the end of their names', () => {
  const names = ['IMG.JPG', 'png', 'report.pdf', 'photo.jpeg.pdf'];
  expect(names.filter(isPicture)).toEqual(['IMG.JPG', 'png']);
});

test.each([
  'constructor://{}',
  'nowhere://{"id":1}',
  'leave-detail://{"leaveId":',
  'leave-detail://[1]',
  'leave-detail://null',
  'leave-detail://{"url":"https://example.com"}',
  'leave-detail',
  '',
])('the link %j of another client leads nowhere', (uri) => {
  expect(getPageInfoOfRelatedItem(uri)).toBeUndefined();
});

test('a link opens the screen of its record', () => {
  expect(getPageInfoOfRelatedItem('kidClub-Detail://{"kidId":7}')).toEqual({
    routeName: 'kidDetail',
    permission: 10010,
    routeParams: { kidId: 7 },
  });
});

test.each([
  ['こんにちは', 'こんにちは@', 6],
  ['a@b', 'a@@b', 3],
  ['あっと', '＠', 1],
  ['至急、', '至急、お願いします＠', 10],
  ['a marked word', 'a @ word', 3],
  ['ab', 'abc', undefined],
  ['ab@c', 'a@c', undefined],
  ['', '@小山', undefined],
  ['a@', 'a', undefined],
])('from %j to %j', (before, after, place) => {
  expect(getTypedAt(before, after)).toBe(place);
});
