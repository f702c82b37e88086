interface Branch<T> {
  children?: readonly T[] | null;
}

/** Wraps a record and, in its children, every record below it. */
export class TreeNode<T extends Branch<T>> {
  readonly data: T;
  readonly parent?: TreeNode<T>;
  readonly level: number;
  /** Absent, never empty. */
  readonly children?: readonly TreeNode<T>[];

  constructor(data: T, parent?: TreeNode<T>, level = 0) {
    this.data = data;
    this.parent = parent;
    this.level = level;
    if (data.children?.length) {
      this.children = data.children.map((child) => this.createInstance(child, this, level + 1));
    }
  }

  /** Derived nodes override this, so that the whole tree is of their kind. */
  createInstance(data: T, parent?: TreeNode<T>, level?: number): TreeNode<T> {
    return new TreeNode(data, parent, level);
  }

  /** The nodes from the root to this one. */
  get path(): TreeNode<T>[] {
    return [...(this.parent?.path ?? []), this];
  }

  depthTraverseTheNode(visit: (node: TreeNode<T>) => void): void {
    TreeNode.depthTraverse<TreeNode<T>>(this, visit);
  }

  flattenByDFS(): TreeNode<T>[] {
    return TreeNode.flattenByDFS<TreeNode<T>>(this);
  }

  findNode(test: (node: TreeNode<T>) => unknown): TreeNode<T> | undefined {
    return this.flattenByDFS().find(test);
  }

  toJSON(): T {
    return this.data;
  }

  /** Visits a node before its children; this and the functions below take plain records as well. */
  static depthTraverse<N extends Branch<N>>(node: N, visit: (node: N) => void): void {
    visit(node);
    node.children?.forEach((child) => TreeNode.depthTraverse(child, visit));
  }

  static flattenByDFS<N extends Branch<N>>(node: N): N[] {
    const nodes: N[] = [];
    TreeNode.depthTraverse(node, (it) => nodes.push(it));
    return nodes;
  }

  /** The way down to the first node that passes the test; empty when none does. */
  static getPathOfNode<N extends Branch<N>>(node: N, test: (node: N) => unknown): N[] {
    if (test(node)) return [node];
    for (const child of node.children ?? []) {
      const path = TreeNode.getPathOfNode(child, test);
      if (path.length > 0) return [node, ...path];
    }
    return [];
  }

  static getParentOfNode<N extends Branch<N>>(node: N, test: (node: N) => unknown): N | undefined {
    return TreeNode.getPathOfNode(node, test).at(-2);
  }
}
