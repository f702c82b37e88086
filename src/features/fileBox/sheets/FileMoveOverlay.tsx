import { useState } from 'react';
import { useConfirm } from '@/components/alerts';
import { fillMarkers, i18nKeys, useTranslate } from '@/i18n';
import { getPathInfo, useDirectoryData } from '../list/directories';
import { DirectoryPath } from '../list/DirectoryPath';
import { useMoveFile } from '../mutations/useMoveFile';
import type { DirectoryNode, FileBoxFile } from '../types';
import { useStorageCheck } from '../useStorageCheck';
import { MoveableDirectoryList } from './MoveableDirectoryList';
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
      <MoveableDirectoryList
        dataList={opened ? (opened.children ?? []) : top}
        onChangeDirectory={open}
        selectedDirectory={target}
        setSelectedDirectory={setTarget}
      />
    </OverlayContainer>
  );
}
