import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import { TreeNode } from '@/common/trees';
import type { FileBoxDirectory } from '../types';
import type { DirectoryNode } from './getPathInfo';
import { useDirectoriesQuery } from './useDirectoriesQuery';

interface Roots {
  customRoot?: DirectoryNode;
  systemRoot?: DirectoryNode;
}

interface DirectoryData extends Roots {
  isFetching: boolean;
  /** Why there are no folders. */
  error?: Error | null;
  refetch?: () => unknown;
}

const DirectoryContext = createContext<DirectoryData>({ isFetching: false });

function buildRoots(directories?: FileBoxDirectory[]): Roots {
  const findRoot = (isSystem: boolean) => {
    const root = directories?.find((directory) => directory.isSystem === isSystem);
    return root && new TreeNode(root);
  };
  return { customRoot: findRoot(false), systemRoot: findRoot(true) };
}

/** Loads the folder tree for everything inside. */
export function DirectoryDataProvider({ children }: PropsWithChildren) {
  const { data, isFetching, error, refetch } = useDirectoriesQuery();
  // The open folders are nodes of this tree, so it is built anew only when the folders have changed.
  const [tree, setTree] = useState(() => ({ data, roots: buildRoots(data) }));
  if (tree.data !== data) setTree({ data, roots: buildRoots(data) });

  return (
    <DirectoryContext value={{ ...tree.roots, isFetching, error, refetch }}>
      {children}
    </DirectoryContext>
  );
}

export const useDirectoryData = () => useContext(DirectoryContext);
