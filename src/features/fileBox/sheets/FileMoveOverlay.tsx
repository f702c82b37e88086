import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useConfirm } from '@/components/alerts';
import { ChoiceMark } from '@/components/BottomSheet';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { fillMarkers, i18nKeys, useTranslate } from '@/i18n';
import { getPathInfo, useDirectoryData } from '../list/directories';
import { DirectoryIcon, DirectoryPath } from '../list/DirectoryPath';
import { useMoveFile } from '../mutations/useMoveFile';
import type { DirectoryNode, FileBoxFile } from '../types';
import { useStorageCheck } from '../useStorageCheck';
import { OverlayContainer } from './OverlayContainer';

interface FileMoveOverlayProps {
  visible: boolean;
  file: FileBoxFile;
  /** The folder in which the file lies, as the user reads it. */
  path: string;
  onClose: () => void;
  onSuccess?: (target: DirectoryNode) => void;
}

/** The sheet on which the user chooses one of the staff's folders for a file. */
export function FileMoveOverlay({ visible, file, path, onClose, onSuccess }: FileMoveOverlayProps) {
  const translate = useTranslate();
  const confirm = useConfirm(i18nKeys.QK_FILE_BOX);
  const { customRoot } = useDirectoryData();
  const { checkStorage, isLoadingStorage } = useStorageCheck(visible);
  const { moveFile, isMoving } = useMoveFile();
  /** Nothing while the root itself is listed. */
  const [opened, setOpened] = useState<DirectoryNode>();
  const [target, setTarget] = useState<DirectoryNode>();

  function open(directory?: DirectoryNode) {
    setOpened(directory);
    setTarget(undefined);
  }
  function close() {
    open();
    onClose();
  }
  function move() {
    if (!target) return;
    // What the features have filed does not count as long as it stays in their folders.
    const needsStorage = file.isSystem && !target.data.isSystem;
    if (needsStorage && !checkStorage(file.size)) return;

    const question = fillMarkers(
      translate(i18nKeys.QK_FILE_BOX_MOVE_SUCCESS_INFO),
      file.name,
      target.data.name,
    );
    const request = {
      directoryId: target.data.id,
      fileId: file.id,
      fileName: file.name,
      targetPath: getPathInfo(target).fullPathName,
      originPath: path,
      onCallBack() {
        close();
        onSuccess?.(target);
      },
    };
    confirm(() => moveFile(request), question);
  }
  const top = customRoot ? [customRoot] : [];
  return (
    <OverlayContainer
      disabled={!target}
      height="80%"
      loading={isMoving || isLoadingStorage}
      onClose={close}
      onOk={move}
      title={file.name}
      visible={visible}
    >
      <DirectoryPath
        directory={opened}
        disabledGoParent={!opened}
        fullPathName={getPathInfo(opened).fullPathName}
        onChangeDirectory={open}
      />
      <ScrollView>
        {(opened ? (opened.children ?? []) : top).map((directory) => (
          <MoveableDirectoryItem
            key={directory.data.id}
            directory={directory}
            onChangeDirectory={open}
            selectedDirectory={target}
            setSelectedDirectory={setTarget}
          />
        ))}
      </ScrollView>
    </OverlayContainer>
  );
}

interface MoveableDirectoryItemProps {
  directory: DirectoryNode;
  /** Opens a folder that has others inside. */
  onChangeDirectory: (directory: DirectoryNode) => void;
  selectedDirectory?: DirectoryNode;
  setSelectedDirectory: (directory: DirectoryNode) => void;
}

/** A folder is opened at its name and chosen at its mark. Without folders inside, all of it chooses. */
function MoveableDirectoryItem({
  directory,
  onChangeDirectory,
  selectedDirectory,
  setSelectedDirectory,
}: MoveableDirectoryItemProps) {
  const { id, name } = directory.data;
  const isChosen = selectedDirectory?.data.id === id;
  const label = (
    <>
      <DirectoryIcon directory={directory} />
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </>
  );
  return (
    <View style={styles.row}>
      {directory.children && (
        <Pressable
          accessibilityRole="button"
          onPress={() => onChangeDirectory(directory)}
          style={({ pressed }) => [styles.open, pressed && styles.pressed]}
        >
          {label}
        </Pressable>
      )}
      <Pressable
        accessibilityLabel={name}
        accessibilityRole="radio"
        aria-checked={isChosen}
        onPress={() => setSelectedDirectory(directory)}
        style={({ pressed }) => [
          styles.choose,
          !directory.children && styles.open,
          pressed && styles.pressed,
        ]}
      >
        {!directory.children && label}
        <ChoiceMark isChosen={isChosen} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    height: 50,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  open: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 15 },
  name: { flex: 1 },
  choose: { minWidth: 60, alignItems: 'flex-end', justifyContent: 'center', paddingRight: 15 },
  pressed: { backgroundColor: colors.background.blueItem },
});
