/*
 * Keeps the open folder of one tree and shares it, with its path, through a context. The roots
 * come from useDirectoryData, and rootType picks which one counts.
 */
import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import { RootTypeEnum } from '../constants';
import { useDirectoryData } from './DirectoryDataProvider';
import { type DirectoryNode, getPathInfo } from './getPathInfo';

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

interface RootDirectoryProviderProps extends PropsWithChildren {
  rootType: RootTypeEnum;
}

/** Remembers which folder of one of the two trees is open. */
export function RootDirectoryProvider({ rootType, children }: RootDirectoryProviderProps) {
  const { customRoot, systemRoot, isFetching } = useDirectoryData();
  const root = rootType === RootTypeEnum.Custom ? customRoot : systemRoot;
  // The folder is stored with the root it was chosen under. When the root is replaced, say after a
  // reload or by a first load that turns undefined into a node, the two differ and the new root is
  // opened.
  const [open, setOpen] = useState({ root, directory: root });
  // The open folder may be gone from a new tree.
  if (open.root !== root) setOpen({ root, directory: root });

  const { directory } = open;
  // Stores the current root too, so that choosing a folder does not set off the reset above.
  const setDirectory = (next?: DirectoryNode) => setOpen({ root, directory: next });
  const pathInfo = getPathInfo(directory);
  return (
    <RootDirectoryContext value={{ directory, setDirectory, isFetching, pathInfo }}>
      {children}
    </RootDirectoryContext>
  );
}

export const useRootDirectory = () => useContext(RootDirectoryContext);
