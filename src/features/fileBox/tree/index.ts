export { DirectoryDataProvider, useDirectoryData } from './DirectoryDataProvider';
export { DirectoryIcon } from './DirectoryIcon';
export { DirectoryPath } from './DirectoryPath';
export { type DirectoryNode, getPathInfo } from './getPathInfo';
export { PathText } from './PathText';
export { RootDirectoryProvider, useRootDirectory } from './RootDirectoryProvider';
export { useDirectoriesQuery } from './useDirectoriesQuery';
