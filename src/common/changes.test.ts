import { layChanges } from './changes';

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
