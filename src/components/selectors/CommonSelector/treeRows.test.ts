import {
  flattenTreeRowData,
  getSelectedLeafDataList,
  handleTreeRowPressEvent,
  initTreeSelectedState,
} from './treeRows';

interface Node {
  id?: number;
  children?: Node[];
}

const flatten = (nodes: Node[]) =>
  flattenTreeRowData(
    nodes,
    ({ id = 0 }) => id,
    ({ id }) => `item ${id}`,
  );

/** Two groups in one, beside a group without children. */
const tree: Node[] = [
  {
    id: 1,
    children: [
      { id: 2, children: [{ id: 3 }, { id: 4 }] },
      { id: 5, children: [{ id: 6 }] },
    ],
  },
  { id: 7, children: [] },
];

function select({ ids = [], presses = [] }: { ids?: number[]; presses?: number[] }) {
  const rows = flatten(tree);
  initTreeSelectedState(rows, ids);
  for (const id of presses) {
    handleTreeRowPressEvent(
      rows,
      rows.findIndex((row) => row.id === id),
    );
  }
  return {
    marked: rows.filter(({ selected }) => selected).map(({ id }) => id),
    chosen: getSelectedLeafDataList(rows).map(({ id }) => id),
  };
}

test('the rows stand in the order of the tree, each id once', () => {
  const again = { id: 3, children: [{ id: 8 }] };
  const rows = flatten([...tree, again, { children: [{ id: 9 }] }]);
  expect(rows.map(({ id, depth }) => [id, depth])).toEqual([
    ...[1, 2, 3, 4, 5, 6, 7].map((id, index) => [id, [0, 1, 2, 2, 1, 2, 0][index]]),
    [8, 1],
    [9, 1],
  ]);
  expect(rows.filter(({ isLeaf }) => !isLeaf).map(({ id }) => id)).toEqual([1, 2, 5, 7]);
  expect(rows[2]).toMatchObject({ data: { id: 3 }, label: 'item 3', selected: false });
});

test.each([
  { title: 'ids of leaves', ids: [6, 3], marked: [3, 5, 6], chosen: [3, 6] },
  { title: 'ids of a whole group', ids: [3, 4, 6], marked: [1, 2, 3, 4, 5, 6], chosen: [3, 4, 6] },
  { title: 'ids of groups, and unknown ones', ids: [1, 2, 7, 99], marked: [], chosen: [] },
  { title: 'an id given twice', ids: [3, 3], marked: [], chosen: [] },
  {
    title: 'a group takes all below it',
    presses: [1],
    marked: [1, 2, 3, 4, 5, 6],
    chosen: [3, 4, 6],
  },
  {
    title: 'a group loses its mark with a child',
    presses: [1, 3],
    marked: [4, 5, 6],
    chosen: [4, 6],
  },
  { title: 'a full group is cleared', ids: [3, 4], presses: [2], marked: [], chosen: [] },
  {
    title: 'a partly chosen group is filled',
    ids: [3],
    presses: [2],
    marked: [2, 3, 4],
    chosen: [3, 4],
  },
  {
    title: 'a group without children turns alone',
    presses: [7, 6],
    marked: [5, 6, 7],
    chosen: [6],
  },
])('$title', ({ ids, presses, marked, chosen }) => {
  expect(select({ ids, presses })).toEqual({ marked, chosen });
});
