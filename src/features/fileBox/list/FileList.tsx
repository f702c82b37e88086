/*
 * Lays folders and files out in one list and ends it with their counts. The selector context
 * decides which file row is used and whether a menu provider goes around the list. Rows get the
 * path as a function, since the files of a search can each lie elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { UNICODE_CODE_POINT } from '@/common/constant';
import { List } from '@/components/List';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import type { DirectoryNode, FileBoxFile } from '../types';
import { getPathInfo } from './directories';
import { useFileBoxSelector } from './FileBoxSelectorProvider';
import { FileMenuProvider } from './FileMenuProvider';
import { DirectoryItem, FileDisplayItem, FileSelectItem } from './rows';

/** A row of the list: a folder of the tree, or a file. */
type ListEntry = DirectoryNode | FileBoxFile;

/**
 * The test is whether the property exists, not what it holds. Folder entries are tree nodes that
 * keep their own fields under data, so directoryId is not found on the node itself.
 */
const isFileItem = (entry: ListEntry): entry is FileBoxFile => 'directoryId' in entry;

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

/**
 * Also serves as the item type, so a recycled row is reused for the same kind only. In the keys it
 * keeps folder 7 ("directory-7") apart from file 7 ("file-7").
 */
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
  // A search looks up each file's folder by id, starting from the open folder. If none is found,
  // getPathInfo turns undefined into an empty path, and the menu's openDetail does not navigate on
  // an empty path.
  const getPath = ({ directoryId }: FileBoxFile) =>
    isKeywordSearch ? getPathInfo(getFileDirectory(directoryId)).fullPathName : directoryPath;
  // Folders are counted as the rest: 12 entries with 9 files leave 3 folders.
  const fileCount = dataList.filter(isFileItem).length;

  // The query object is put together by hand because the rows may come from two requests. Loading
  // and fetching carry the same flag, and isError follows from error being non-null, so callers
  // must pass null and not undefined when all went well.
  const list = (
    <List
      data={dataList}
      getItemType={kindOf}
      ItemSeparatorComponent={Line}
      keyExtractor={getKey}
      ListFooterComponent={
        // Otherwise the folders alone would look like all there is.
        error ? undefined : (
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
  // Only browsing rows read the menu context, so the selector goes without the provider and its
  // delete and sheet logic.
  return isSelector ? list : <FileMenuProvider getPath={getPath}>{list}</FileMenuProvider>;
}

const Line = () => <View style={styles.line} />;

interface StatisticItemProps {
  directoryCount: number;
  fileCount: number;
}

/** The end of the list: how much there was. */
function StatisticItem({ directoryCount, fileCount }: StatisticItemProps) {
  const translate = useTranslate();
  // Zero counts are left out: 0 folders and 5 files give one part without a separator, 2 and 5
  // give two parts joined by it. An empty list shows no footer text.
  const counts = [
    { key: i18nKeys.QK_FILE_BOX_DIRECTORY_STATISTIC_INFO, count: directoryCount },
    { key: i18nKeys.QK_FILE_BOX_FILE_STATISTIC_INFO, count: fileCount },
  ].filter(({ count }) => count > 0);
  if (counts.length === 0) return null;
  return (
    <Text style={styles.statistic}>
      {counts.map(({ key, count }) => translate(key, { count })).join(UNICODE_CODE_POINT.JP_COMMA)}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Begins where the names do.
  line: { height: 1, marginLeft: 59, backgroundColor: colors.line.secondary },
  statistic: {
    paddingVertical: 16,
    color: colors.text.third,
    fontSize: font.size.s,
    textAlign: 'center',
  },
});
