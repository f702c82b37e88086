import { useState } from 'react';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { useAlert } from '@/components/alerts';
import { Dropdown, type DropdownItem } from '@/components/Dropdown';
import { useOnGoBack, type GoBackHandle } from '@/components/goBack';
import { colors } from '@/components/tokens';
import { useLeaveScreen } from '@/core/navigation';
import { openLink } from '@/core/openLink';
import { i18nKeys } from '@/i18n';
import { getPathInfo } from '../list/directories';
import { useDeleteFile } from '../mutations/useDeleteFile';
import { useOperateFileCategory } from '../mutations/useOperateFileCategory';
import { FileCategoryOverlay } from '../sheets/FileCategoryOverlay';
import { FileMoveOverlay } from '../sheets/FileMoveOverlay';
import type { DirectoryNode, FileBoxFileDetail } from '../types';
import { useQKFileMangePermission } from '../useQKFileMangePermission';

interface HeaderRightProps {
  file: FileBoxFileDetail;
  /** The folder in which the file lies, as the user reads it. */
  path: string;
  onUpdateFilePath: (path: string) => void;
}

interface MenuItem extends DropdownItem {
  value: 'download' | 'move' | 'delete' | 'markCategory' | 'unMarkCategory';
}

/** What can be done with the file, behind the dots of the header. */
export function HeaderRight({ file, path, onUpdateFilePath }: HeaderRightProps) {
  const { leaveScreen } = useLeaveScreen();
  const alert = useAlert();
  const { isQkFileBoxAdmin, checkPermission } = useQKFileMangePermission();
  const { deleteFile, isDeleting } = useDeleteFile();
  const category = useOperateFileCategory();
  const [sheet, setSheet] = useState<'move' | 'category'>();
  const closeSheet = () => setSheet(undefined);
  useOnGoBack(isDeleting ? stay : undefined);

  const stopPublication = () =>
    category.unMarkFileCategory(file, file.category?.name ?? '', () =>
      alert({ message: i18nKeys.QK_FILE_BOX_UPDATE_CATEGORY_SUCCESS }),
    );
  function showMoved(target: DirectoryNode) {
    alert({ title: i18nKeys.QK_FILE_BOX, message: i18nKeys.QK_FILE_BOX_MOVE_FILE_SUCCESS });
    onUpdateFilePath(getPathInfo(target).fullPathName);
  }
  const actions: Record<MenuItem['value'], () => unknown> = {
    download: () => file.url && openLink(file.url),
    move: () => checkPermission(file.creatorId) && setSheet('move'),
    delete: () =>
      checkPermission(file.creatorId) &&
      deleteFile({
        fileId: file.id,
        fileName: file.name,
        path,
        onCallBack: leaveScreen,
      }),
    markCategory: () => setSheet('category'),
    unMarkCategory: stopPublication,
  };
  const items = isQkFileBoxAdmin ? [...ownItems, setItem] : ownItems;

  if (isDeleting || category.isDeleting) return <ActivityIndicator color={colors.icon.inverse} />;
  return (
    <>
      <Dropdown
        data={isQkFileBoxAdmin && file.categoryId ? [...items, stopItem] : items}
        icon="more"
        onItemPress={({ value }) => actions[value]()}
        showCheckIcon={false}
        type="icon"
      />
      <FileMoveOverlay
        file={file}
        onClose={closeSheet}
        onSuccess={showMoved}
        path={path}
        visible={sheet === 'move'}
      />
      {isQkFileBoxAdmin && (
        <FileCategoryOverlay file={file} onClose={closeSheet} visible={sheet === 'category'} />
      )}
    </>
  );
}

const stay = ({ preventDefault }: GoBackHandle) => preventDefault();

const ownItems: MenuItem[] = [
  { label: i18nKeys.QK_FILE_BOX_DOWNLOAD_MENU, value: 'download' },
  { label: i18nKeys.QK_FILE_BOX_MOVE_MENU, value: 'move' },
  {
    label: i18nKeys.QK_FILE_BOX_DELETE_MENU,
    value: 'delete',
    textStyle: { color: colors.text.delete },
  },
];
const setItem: MenuItem = { label: i18nKeys.QK_FILE_BOX_SET_CATEGORY_MENU, value: 'markCategory' };
const stopItem: MenuItem = {
  label: i18nKeys.QK_FILE_BOX_DELETE_CATEGORY_MENU,
  value: 'unMarkCategory',
};
