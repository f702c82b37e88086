import { ActivityIndicator } from '@/components/ActivityIndicator';
import { useAlert } from '@/components/alerts';
import { Dropdown, type DropdownItem } from '@/components/Dropdown';
import { useOnGoBack, type GoBackHandle } from '@/components/goBack';
import { colors } from '@/components/tokens';
import { useLeaveScreen } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { getPathInfo } from '../list/directories';
import { useDeleteFile } from '../mutations/useDeleteFile';
import { useFileActions } from '../sheets/useFileActions';
import type { FileBoxFileDetail } from '../types';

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
  const { deleteFile, isDeleting } = useDeleteFile();
  const actions = useFileActions({
    file,
    path,
    onMoved(target) {
      alert({ title: i18nKeys.QK_FILE_BOX, message: i18nKeys.QK_FILE_BOX_MOVE_FILE_SUCCESS });
      onUpdateFilePath(getPathInfo(target).fullPathName);
    },
  });
  useOnGoBack(isDeleting ? stay : undefined);

  const run: Record<MenuItem['value'], () => unknown> = {
    download: actions.download,
    move: actions.move,
    delete: () =>
      actions.checkPermission() &&
      deleteFile({ fileId: file.id, fileName: file.name, path, onCallBack: leaveScreen }),
    markCategory: actions.setCategory,
    unMarkCategory: actions.stopPublication,
  };
  const items = actions.isQkFileBoxAdmin ? [...ownItems, setItem] : ownItems;

  if (isDeleting || actions.isStoppingPublication)
    return <ActivityIndicator color={colors.icon.inverse} />;
  return (
    <>
      <Dropdown
        data={actions.isQkFileBoxAdmin && file.categoryId ? [...items, stopItem] : items}
        icon="more"
        onItemPress={({ value }) => run[value]()}
        showCheckIcon={false}
        type="icon"
      />
      {actions.sheets}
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
