type Leaf = null | ((...values: never[]) => readonly unknown[]);
interface Description {
  [name: string]: Leaf | Description;
}

/** The key of a node begins the keys of all nodes below it, so it reaches them all. */
export interface QueryKeyNode {
  toKey: () => readonly string[];
}

interface QueryKeyLeaf<Values extends unknown[]> extends QueryKeyNode {
  toKeyWithArgs: (...values: Values) => readonly unknown[];
}

type KeyTree<Tree> = {
  readonly [Name in keyof Tree]: Tree[Name] extends (...values: infer Values) => unknown
    ? QueryKeyLeaf<Values>
    : QueryKeyNode & (Tree[Name] extends Description ? KeyTree<Tree[Name]> : unknown);
};

const buildBranch = (description: Description, path: string[]): object =>
  Object.fromEntries(
    Object.entries(description).map(([name, member]) => [name, buildNode(member, [...path, name])]),
  );

function buildNode(member: Leaf | Description, path: string[]) {
  const toKey = () => path;
  if (typeof member !== 'function') return { ...(member && buildBranch(member, path)), toKey };
  return { toKey, toKeyWithArgs: (...values: never[]) => [...path, ...member(...values)] };
}

/**
 * Builds the keys of a tree of names. A leaf is null, or a function from the arguments of the query
 * to the parts of the key that tell its results apart.
 */
export const buildModuleCacheKey = <Tree extends Description>(description: Tree) =>
  buildBranch(description, []) as KeyTree<Tree>;

/** A leaf whose arguments are the parts of the key. */
export const asItIs = <Values extends unknown[]>(...values: Values) => values;
