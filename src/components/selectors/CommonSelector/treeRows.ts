export type RowId = string | number;

export interface TreeRowData<Node> {
  data: Node;
  id: RowId;
  label: string;
  /** 0 at the top of the tree. */
  depth: number;
  selected: boolean;
  isLeaf: boolean;
}

type Read<Node, Value> = (node: Node) => Value;

const getChildren = <Node extends object>(node: Node): readonly Node[] =>
  'children' in node && Array.isArray(node.children) ? node.children : [];

const isMoreThanChildren = (node: object) => Object.keys(node).some((name) => name !== 'children');

/**
 * The rows of a tree, each above those of its children. A node without a member `children` is a
 * leaf. Of several nodes with one id the first gives the row.
 */
export function flattenTreeRowData<Node extends object>(
  nodes: readonly Node[],
  getId: Read<Node, RowId>,
  getLabel: Read<Node, string>,
  startDepth = 0,
): TreeRowData<Node>[] {
  const rows = new Map<RowId, TreeRowData<Node>>();
  function add(siblings: readonly Node[], depth: number) {
    for (const node of siblings) {
      const id = getId(node);
      if (!rows.has(id) && isMoreThanChildren(node)) {
        const isLeaf = !('children' in node);
        rows.set(id, { data: node, id, label: getLabel(node), depth, selected: false, isLeaf });
      }
      add(getChildren(node), depth + 1);
    }
  }
  add(nodes, startDepth);
  return [...rows.values()];
}

/** Groups are selected when all their direct children are; one without children keeps its state. */
function selectFullGroups(rows: readonly TreeRowData<unknown>[]) {
  /** By depth, whether the siblings seen so far are all selected. */
  const isFull: (boolean | undefined)[] = [];
  for (const row of rows.toReversed()) {
    if (!row.isLeaf) row.selected = isFull[row.depth + 1] ?? row.selected;
    isFull.length = row.depth + 1;
    isFull[row.depth] = (isFull[row.depth] ?? true) && row.selected;
  }
}

/** Presses the leaves with these ids, in rows of which none is selected yet. */
export function initTreeSelectedState(
  rows: readonly TreeRowData<unknown>[],
  ids: readonly RowId[],
) {
  const pressed = new Set<RowId>();
  // An id that is there twice is pressed twice.
  for (const id of ids) if (!pressed.delete(id)) pressed.add(id);
  for (const row of rows) row.selected = row.isLeaf && pressed.has(row.id);
  selectFullGroups(rows);
}

/** Turns a row and everything below it; the groups above follow. */
export function handleTreeRowPressEvent(rows: readonly TreeRowData<unknown>[], index: number) {
  const pressed = rows[index];
  if (!pressed) return;
  const next = rows.findIndex((row, place) => place > index && row.depth <= pressed.depth);
  const selected = !pressed.selected;
  for (const row of rows.slice(index, next < 0 ? undefined : next)) row.selected = selected;
  selectFullGroups(rows);
}

export const getSelectedLeafDataList = <Node>(rows: readonly TreeRowData<Node>[]): Node[] =>
  rows.filter(({ selected, isLeaf }) => selected && isLeaf).map(({ data }) => data);
