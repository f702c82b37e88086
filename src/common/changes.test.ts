import { layChanges, layEntries } from './changes';

test('two people who change one record keep both changes', () => {
  const opened = { title: '遠足', note: '', kids: [1, 2], place: '公園' };
  const { place: _, ...typed } = { ...opened, note: '水筒', kids: [1, 2, 3] };
  const newest = { ...opened, title: '秋の遠足', note: '弁当' };
  expect(layChanges(newest, opened, typed as typeof opened)).toEqual({
    title: '秋の遠足',
    note: '水筒',
    kids: [1, 2, 3],
    place: undefined,
  });
});

test('two people who change one list keep both changes, and the order of the later one', () => {
  const getKey = (photo: string) => photo;
  const lists = [
    ['b', 'c', 'x'],
    ['a', 'b', 'c'],
    ['c', 'a', 'y'],
  ] as const;
  expect(layEntries(...lists, getKey)).toEqual(['c', 'y', 'x']);
});
