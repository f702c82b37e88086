export { DirectoryDataProvider, useDirectoryData } from './DirectoryDataProvider';
export { DirectoryPath } from './DirectoryPath';
export { type DirectoryNode, getPathInfo } from './getPathInfo';
export { RootDirectoryProvider, useRootDirectory } from './RootDirectoryProvider';
export { useDirectoriesQuery } from './useDirectoriesQuery';
