import {
  chunk,
  difference,
  findLastIndex,
  flatten,
  flattenDeep,
  groupBy,
  intersection,
  intersectRange,
  range,
  sum,
  uniq,
  uniqBy,
} from './collections';

test('lists as sets keep the order of the first one', () => {
  expect(difference([1, 1, 2, 3], [3])).toEqual([1, 2]);
  expect(difference([1, 2, 3, 4], [3], [1])).toEqual([2, 4]);
  expect(intersection([2, 1, 1], [1, 2, 4], [1, 2])).toEqual([2, 1]);
  expect(intersection([1, 1, 2])).toEqual([1, 1, 2]);
  expect(intersection(undefined, [1])).toEqual([]);
  expect(uniq([NaN, 0, NaN, -0])).toEqual([NaN, 0]);
  expect(uniq('a')).toEqual(['a']);
});

test('items by a property or a function', () => {
  const [hana, ken, aoi] = [
    { name: 'はな', room: 'constructor' },
    { name: 'けん', room: '2' },
    { name: 'あおい', room: 'constructor' },
  ] as const;
  expect(uniqBy([hana, ken, aoi], 'room')).toEqual([hana, ken]);
  expect(groupBy([hana, ken, aoi], 'room')).toEqual({ constructor: [hana, aoi], 2: [ken] });
  expect(groupBy([hana, ken], (kid) => kid.name.length)).toEqual({ 2: [hana, ken] });
});

test('lists cut, spread, searched from the end and summed', () => {
  expect(chunk([1, 2, 3, 4, 5, 6, 7], 3)).toEqual([[1, 2, 3], [4, 5, 6], [7]]);
  expect(chunk([], 3)).toEqual([]);
  expect(flatten([1, [2, 3]])).toEqual([1, 2, 3]);
  expect(flattenDeep([1, [2, [3, [4]]]])).toEqual([1, 2, 3, 4]);
  expect(findLastIndex([1, 2, 3, 4], (item, index) => item < 4 && index < 2)).toBe(1);
  expect(findLastIndex([1, 2], () => true)).toBe(1);
  expect(findLastIndex([1], () => false)).toBe(-1);
  expect([sum([1, 2, 3]), sum([])]).toEqual([6, 0]);
});

test.each<[Parameters<typeof range>, number[]]>([
  [[4], [0, 1, 2, 3]],
  [[-3], [0, -1, -2]],
  [[0], []],
  [
    [-2, 0],
    [-2, -1],
  ],
  [
    [0, 5, 2],
    [0, 2],
  ],
  [[5, 2], []],
  [
    [5, 2, -1],
    [5, 4, 3],
  ],
  [
    [1, 4, 0],
    [1, 1, 1],
  ],
])('range(%j) is %j', (args, numbers) => {
  expect(range(...args)).toEqual(numbers);
});

test('the overlap of ranges', () => {
  expect(intersectRange({ start: 1, end: 5 }, { start: 3 })).toEqual({ start: 3, end: 5 });
  expect(intersectRange({ start: 3, end: 5 }, { start: 0, end: 3 })).toEqual({ start: 3, end: 3 });
  expect(intersectRange({ start: 6 }, { end: 5 })).toBeNull();
  expect(intersectRange()).toEqual({});
});
