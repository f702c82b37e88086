import { StyleSheet, View } from 'react-native';
import { List } from '@/components/List';
import { Retry } from '@/components/LoadState';
import { colors } from '@/components/tokens';
import { type DirectoryNode, getPathInfo } from '../tree';
import type { FileBoxFile } from '../types';
import { DirectoryItem } from './DirectoryItem';
import { useFileBoxSelector } from './FileBoxSelectorProvider';
import { FileDisplayItem } from './FileDisplayItem';
import { FileMenuProvider } from './FileMenuProvider';
import { FileSelectItem } from './FileSelectItem';
import { isFileItem, type ListEntry } from './isFileItem';
import { StatisticItem } from './StatisticItem';

interface FileListProps {
  dataList: ListEntry[];
  isLoading: boolean;
  /** Why there is nothing to show. */
  error: Error | null;
  /** Where all the files lie, unless they come from a search. */
  directoryPath: string;
  isKeywordSearch: boolean;
  onRefresh: () => unknown;
  onChangeDirectory: (directory: DirectoryNode) => void;
  getFileDirectory: (directoryId: number) => DirectoryNode | undefined;
}

const kindOf = (entry: ListEntry) => (isFileItem(entry) ? 'file' : 'directory');
/** Folders and files are numbered separately. */
const getKey = (entry: ListEntry) =>
  `${kindOf(entry)}-${isFileItem(entry) ? entry.id : entry.data.id}`;

export function FileList({
  dataList,
  isLoading,
  error,
  directoryPath,
  isKeywordSearch,
  onRefresh,
  onChangeDirectory,
  getFileDirectory,
}: FileListProps) {
  const { isSelector } = useFileBoxSelector();
  const FileItem = isSelector ? FileSelectItem : FileDisplayItem;
  const getPath = ({ directoryId }: FileBoxFile) =>
    isKeywordSearch ? getPathInfo(getFileDirectory(directoryId)).fullPathName : directoryPath;
  const fileCount = dataList.filter(isFileItem).length;

  const list = (
    <List
      data={dataList}
      getItemType={kindOf}
      ItemSeparatorComponent={Line}
      keyExtractor={getKey}
      ListFooterComponent={
        error && dataList.length > 0 ? (
          // Otherwise the folders alone would look like all there is.
          <View style={styles.retry}>
            <Retry onRetry={onRefresh} />
          </View>
        ) : (
          <StatisticItem directoryCount={dataList.length - fileCount} fileCount={fileCount} />
        )
      }
      query={{
        isLoading,
        isFetching: isLoading,
        isRefetching: false,
        isError: error !== null,
        error,
        refetch: onRefresh,
      }}
      renderItem={({ item }) =>
        isFileItem(item) ? (
          <FileItem file={item} getPath={getPath} isShowFilePath={isKeywordSearch} />
        ) : (
          <DirectoryItem directory={item} onChangeDirectory={onChangeDirectory} />
        )
      }
    />
  );
  return isSelector ? list : <FileMenuProvider getPath={getPath}>{list}</FileMenuProvider>;
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  retry: { alignItems: 'center', padding: 16 },
  line: { height: 1, marginLeft: 59, backgroundColor: colors.line.secondary },
});
