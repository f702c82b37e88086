import type { TreeNode } from '@/common/trees';
import type { FileBoxDirectory } from '../types';

export type DirectoryNode = TreeNode<FileBoxDirectory>;

/** The way to a folder as the user reads it: "資料Box/園だより/2026年度". */
export const getPathInfo = (node?: DirectoryNode) => ({
  fullPathName: node?.path.map(({ data }) => data.name).join('/') ?? '',
});
