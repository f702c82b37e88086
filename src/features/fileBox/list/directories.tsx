import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import { TreeNode } from '@/common/trees';
import { RootTypeEnum } from '../constants';
import { useDirectoriesQuery } from '../queries';
import type { DirectoryNode, FileBoxDirectory } from '../types';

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
    const root = directories?.find((directory) => Boolean(directory.isSystem) === isSystem);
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

/** The way to a folder as the user reads it: "資料Box/園だより/2026年度". */
export const getPathInfo = (node?: DirectoryNode) => ({
  fullPathName: node?.path.map(({ data }) => data.name).join('/') ?? '',
});

interface RootDirectory {
  /** The open folder. */
  directory?: DirectoryNode;
  setDirectory: (directory?: DirectoryNode) => void;
  isFetching: boolean;
  pathInfo: ReturnType<typeof getPathInfo>;
}

const RootDirectoryContext = createContext<RootDirectory>({
  setDirectory: () => {},
  isFetching: false,
  pathInfo: getPathInfo(),
});

/** Remembers which folder of one of the two trees is open. */
export function RootDirectoryProvider({
  rootType,
  children,
}: PropsWithChildren<{ rootType: RootTypeEnum }>) {
  const { customRoot, systemRoot, isFetching } = useDirectoryData();
  const root = rootType === RootTypeEnum.Custom ? customRoot : systemRoot;
  const [open, setOpen] = useState({ root, directory: root });
  // The open folder may be gone from a new tree.
  if (open.root !== root) setOpen({ root, directory: root });

  const { directory } = open;
  const setDirectory = (next?: DirectoryNode) => setOpen({ root, directory: next });
  const pathInfo = getPathInfo(directory);
  return (
    <RootDirectoryContext value={{ directory, setDirectory, isFetching, pathInfo }}>
      {children}
    </RootDirectoryContext>
  );
}

export const useRootDirectory = () => useContext(RootDirectoryContext);
