import { useState } from 'react';
import { useAlert } from '@/components/alerts';
import { openLink } from '@/core/openLink';
import { i18nKeys } from '@/i18n';
import { useOperateFileCategory } from '../mutations/useOperateFileCategory';
import type { DirectoryNode, FileBoxFile, FileBoxFileDetail } from '../types';
import { useFilePermission } from '../useFilePermission';
import { FileCategoryOverlay } from './FileCategoryOverlay';
import { FileMoveOverlay } from './FileMoveOverlay';

interface FileActionsOptions {
  /** A row of a list does not tell as much as the page of the file. */
  file: FileBoxFile & Partial<FileBoxFileDetail>;
  /** The folder in which the file lies, as the user reads it. */
  path: string;
  onMoved?: (target: DirectoryNode) => void;
}

type Sheet = 'move' | 'category';

/** What every menu of a file offers; `sheets` are to be drawn beside the menu. */
export function useFileActions({ file, path, onMoved }: FileActionsOptions) {
  const alert = useAlert();
  const { isQkFileBoxAdmin, checkPermission } = useFilePermission();
  const { unMarkFileCategory, isDeleting } = useOperateFileCategory();
  const [opened, setOpened] = useState<Sheet>();
  const stateOf = (sheet: Sheet) => ({
    visible: opened === sheet,
    // A late answer closes its own sheet, not the one that has been opened since.
    onClose: () => setOpened((current) => (current === sheet ? undefined : current)),
  });

  return {
    isQkFileBoxAdmin,
    checkPermission: () => checkPermission(file.creatorId),
    isStoppingPublication: isDeleting,
    // Some old files have no address.
    download: () => file.url && openLink(file.url),
    move: () => checkPermission(file.creatorId) && setOpened('move'),
    setCategory: () => setOpened('category'),
    stopPublication: () =>
      unMarkFileCategory(file, file.category?.name ?? file.categoryName ?? '', () =>
        alert({ message: i18nKeys.QK_FILE_BOX_UPDATE_CATEGORY_SUCCESS }),
      ),
    sheets: (
      <>
        <FileMoveOverlay {...stateOf('move')} file={file} onSuccess={onMoved} path={path} />
        {isQkFileBoxAdmin && <FileCategoryOverlay {...stateOf('category')} file={file} />}
      </>
    ),
  };
}
