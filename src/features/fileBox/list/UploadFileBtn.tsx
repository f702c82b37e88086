/*
 * Opens the device's file choice and takes the result to the upload screen, together with the open
 * folder's id and readable path.
 */
import { useNavigation } from '@/core/navigation';
import { useSelectFile } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { useRootDirectory } from '../tree';
import { ListButton } from './ListButton';

/** Lets the user choose documents of the device for the open folder. */
export function UploadFileBtn() {
  const navigation = useNavigation();
  const { directory, pathInfo } = useRootDirectory();
  const selectFiles = useSelectFile({
    selectFileCallback(files) {
      // The upload needs a folder id, so without an open folder the callback ends here and no
      // navigation takes place.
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
