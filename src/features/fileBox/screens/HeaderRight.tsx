import { useAlert } from '@/components/alerts';
import { HeaderOperation } from '@/components/Dropdown';
import { useStay } from '@/components/goBack';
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
  useStay(isDeleting);

  const deleteThis = () =>
    actions.checkPermission() &&
    deleteFile({ fileId: file.id, fileName: file.name, path, onCallBack: leaveScreen });
  return (
    <>
      <HeaderOperation
        config={[
          { label: i18nKeys.QK_FILE_BOX_DOWNLOAD_MENU, onPress: actions.download },
          { label: i18nKeys.QK_FILE_BOX_MOVE_MENU, onPress: actions.move },
          {
            label: i18nKeys.QK_FILE_BOX_DELETE_MENU,
            onPress: deleteThis,
            textStyle: { color: colors.text.delete },
          },
          {
            label: i18nKeys.QK_FILE_BOX_SET_CATEGORY_MENU,
            onPress: actions.setCategory,
            isHide: !actions.isQkFileBoxAdmin,
          },
          {
            label: i18nKeys.QK_FILE_BOX_DELETE_CATEGORY_MENU,
            onPress: actions.stopPublication,
            isHide: !actions.isQkFileBoxAdmin || !file.categoryId,
          },
        ]}
        isLoading={isDeleting || actions.isStoppingPublication}
      />
      {actions.sheets}
    </>
  );
}
