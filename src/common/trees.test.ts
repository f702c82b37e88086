import { TreeNode } from './trees';

interface Folder {
  id: number;
  children?: Folder[];
}

const folder: Folder = {
  id: 1,
  children: [{ id: 2, children: [{ id: 3, children: [] }] }, { id: 4 }],
};
const ids = (nodes: readonly TreeNode<Folder>[]) => nodes.map(({ data }) => data.id);

test('a node knows the way up and everything below', () => {
  const root = new TreeNode(folder);
  expect(ids(root.flattenByDFS())).toEqual([1, 2, 3, 4]);
  const leaf = root.findNode(({ data }) => data.id === 3);
  expect([leaf?.level, leaf?.children]).toEqual([2, undefined]);
  expect(ids(leaf?.path ?? [])).toEqual([1, 2, 3]);
  expect(root.findNode(({ data }) => data.id === 9)).toBeUndefined();
  expect(JSON.parse(JSON.stringify(root))).toEqual(folder);
});

test('the way down works on plain records too', () => {
  const isThree = ({ id }: Folder) => id === 3;
  expect(TreeNode.getPathOfNode(folder, isThree).map(({ id }) => id)).toEqual([1, 2, 3]);
  expect(TreeNode.getParentOfNode(folder, isThree)?.id).toBe(2);
  expect(TreeNode.getParentOfNode(folder, ({ id }) => id === 1)).toBeUndefined();
  expect(TreeNode.getPathOfNode(folder, () => false)).toEqual([]);
});

test('the nodes of a derived tree are all derived', () => {
  class Shelf extends TreeNode<Folder> {
    override createInstance(data: Folder, parent?: TreeNode<Folder>, level?: number) {
      return new Shelf(data, parent, level);
    }
  }
  expect(new Shelf(folder).flattenByDFS().every((node) => node instanceof Shelf)).toBe(true);
});
