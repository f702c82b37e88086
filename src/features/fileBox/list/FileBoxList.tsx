/*
 * Shows one folder tree as a searchable list. The open folder comes from the root directory
 * context and the keyword is local state; both go with rootType into one files query, whose answer
 * feeds FileList. A move to another folder goes through setDirectory, whether it starts at the
 * path line, a row or the ref handle, so the path, the rows and the upload target agree. The
 * button below depends on the mode: a selector hands over the ticked files, while browsing the
 * Custom tree offers an upload.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListButton } from '@/components/Button';
import { SearchBar } from '@/components/SearchBar';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useNextTitle } from '@/components/useNextTitle';
import { useNavigation } from '@/core/navigation';
import { useSelectFile } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { RootTypeEnum } from '../constants';
import { useFilesQuery } from '../queries';
import type { FileBoxFile } from '../types';
import { useDirectoryData, useRootDirectory } from './directories';
import { DirectoryPath, PathText } from './DirectoryPath';
import { useFileBoxSelector } from './FileBoxSelectorProvider';
import { FileList } from './FileList';

export interface FileBoxListHandle {
  /** Answers false where there is nothing above. */
  gotoParentDirectory: () => boolean;
}

interface FileBoxListProps {
  ref?: Ref<FileBoxListHandle>;
  rootType: RootTypeEnum;
  /** Files are ticked, not worked on. */
  isSelector: boolean;
  onFilesSelectComplete?: (files: FileBoxFile[]) => void;
}

/** One of the two folder trees: the open folder, or what a search finds in and below it. */
export function FileBoxList({
  ref,
  rootType,
  isSelector,
  onFilesSelectComplete,
}: FileBoxListProps) {
  const tree = useDirectoryData();
  const { directory, setDirectory, pathInfo } = useRootDirectory();
  const [keyword, setKeyword] = useState('');
  // The hook runs on every render, also before a folder is known, so directory may still be
  // undefined here.
  const { files, isFetching, error, refetch } = useFilesQuery({ directory, keyword, rootType });
  // The keyword is not trimmed here, so a single blank already counts as a search.
  const isSearch = keyword !== '';
  const path = pathInfo.fullPathName;

  // No dependency list is given, so the handle is rebuilt after each render and sees the folder
  // open at that time. With an empty list it would keep answering for the first folder.
  useImperativeHandle(ref, () => ({
    gotoParentDirectory() {
      if (directory?.parent) setDirectory(directory.parent);
      // Setting state does not change this closure: directory is still the folder before the move.
      // From "A/B" the list goes to "A" and answers true; at "A", the root, it stays and answers
      // false.
      return directory?.parent !== undefined;
    },
  }));

  // Subfolders come before files, and a search leaves them out: 2 subfolders and 5 files make 7
  // rows, a search that finds those 5 files makes 5. Error and refresh switch their source
  // together, the tree query without an open folder and the files query with one, so a refresh
  // repeats the request whose error is shown.
  return (
    <View style={styles.list}>
      <SearchBar
        containerStyle={styles.search}
        onValueChange={setKeyword}
        placeholder={i18nKeys.QK_FILE_BOX_KEYWORD_PLACEHOLDER}
        value={keyword}
      />
      {isSearch && (
        <View style={styles.scope}>
          <Text style={styles.scopeText}>{i18nKeys.QK_FILE_BOX_SEARCH_PATH_INFO}</Text>
          <View style={styles.scopePath}>
            <PathText path={path} style={styles.scopeText} />
          </View>
        </View>
      )}
      {!isSearch && path !== '' && (
        <DirectoryPath
          directory={directory}
          disabledGoParent={!directory?.parent}
          fullPathName={path}
          onChangeDirectory={setDirectory}
        />
      )}
      <View style={styles.list}>
        <FileList
          dataList={isSearch ? files : [...(directory?.children ?? []), ...files]}
          directoryPath={path}
          error={(directory ? error : tree.error) ?? null}
          getFileDirectory={(id) => directory?.findNode(({ data }) => data.id === id)}
          isKeywordSearch={isSearch}
          isLoading={tree.isFetching || isFetching}
          onChangeDirectory={setDirectory}
          onRefresh={directory ? refetch : () => tree.refetch?.()}
        />
      </View>
      {isSelector && <SelectFileBtn onFilesSelectComplete={onFilesSelectComplete} />}
      {!isSelector && !isSearch && rootType === RootTypeEnum.Custom && <UploadFileBtn />}
    </View>
  );
}

/** Lets the user choose documents of the device for the open folder. */
function UploadFileBtn() {
  const navigation = useNavigation();
  const { directory, pathInfo } = useRootDirectory();
  const selectFiles = useSelectFile({
    selectFileCallback(files) {
      // Without an open folder there is no id to upload into, so the chosen files are dropped and
      // the screen stays.
      if (!directory) return;
      const place = { path: pathInfo.fullPathName, directoryId: directory.data.id };
      navigation.navigate('qKFileUpload', { files, ...place });
    },
  });
  return (
    <ListButton
      icon="zt-upload"
      iconProps={{ size: 22 }}
      onPress={() => void selectFiles()}
      title={i18nKeys.QK_FILE_BOX_UPLOAD_BTN_TITLE}
    />
  );
}

/** Hands the ticked files over and closes the picker. */
function SelectFileBtn({ onFilesSelectComplete }: Pick<FileBoxListProps, 'onFilesSelectComplete'>) {
  const { selectedFiles, setSelectedFiles, onClose } = useFileBoxSelector();
  const title = useNextTitle(selectedFiles.length);
  return (
    <ListButton
      disabled={selectedFiles.length === 0}
      onPress={() => {
        // The receiver gets the array before the selection is cleared. Clearing stores a new empty
        // array and leaves the handed-over one as it was.
        onFilesSelectComplete?.(selectedFiles);
        setSelectedFiles([]);
        onClose();
      }}
      title={title}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  search: { marginHorizontal: 15, marginVertical: 10 },
  scope: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 15,
    backgroundColor: colors.background.secondary,
  },
  scopeText: { color: colors.text.secondary, fontSize: font.size.s },
  scopePath: { flex: 1 },
});
