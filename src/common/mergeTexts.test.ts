import { createTextMerger, mergeTexts } from './mergeTexts';

test.each([
  ['a|b', 'a|b', 'a|x', 'a|x'],
  ['a|b|c', 'a|b', 'x|b', 'x|b|c'],
  ['x|a|b', 'a|b', 'a|b|c', 'x|a|b|c'],
  ['', '', 'a', 'a'],
  ['b', '', 'a', 'b|a'],
  ['a+', 'a', 'a-', 'a+|a-'],
  ['a。b。', 'a。', 'a。c。', 'a。b。c。'],
  ['a+。', 'a。', 'a-。', 'a+。a-。'],
  ['a|b', 'a', '', 'b'],
])('the text %s, changed from %s to %s, becomes %s', (newest, before, after, merged) => {
  const [one = '', two = '', three = ''] = [newest, before, after].map((it) =>
    it.replaceAll('|', '\n'),
  );
  expect(mergeTexts(one, two, three).replaceAll('\n', '|')).toBe(merged);
});

test('a text that was sent in vain is known again in its own field only', () => {
  const { mergeChanges } = createTextMerger();
  const names = ['goal', 'remark'] as const;
  const empty = { goal: '', remark: '' };
  const typed = { goal: 'なし', remark: '元気' };
  const sent = mergeChanges(names, { goal: '', remark: '良好' }, empty, typed);
  expect(sent).toEqual({ goal: 'なし', remark: '良好\n元気' });
  const corrected = { goal: 'なし。', remark: '元気。' };
  expect(mergeChanges(names, sent, empty, corrected)).toEqual({
    goal: 'なし。',
    remark: '良好\n元気。',
  });
  const others = { goal: '良好\n元気', remark: 'なし' };
  expect(mergeChanges(names, others, empty, typed)).toEqual({
    goal: '良好\n元気\nなし',
    remark: 'なし\n元気',
  });
});
