/*
 * Shows the picked files and the control for adding more, in one labelled row. The list itself
 * belongs to the parent, which hears of changes through onRemoveFile and onAppendFiles.
 */
import { StyleSheet, View } from 'react-native';
import { LocalFilesSelector, type PickedFile, SelectedFileList } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { useFileUploadContext } from './FileUploadContext';
import { RowContainer } from './RowContainer';

interface AttachmentsProps {
  files: readonly PickedFile[];
  onRemoveFile: (index: number) => void;
  onAppendFiles: (files: PickedFile[]) => void;
}

export function Attachments({ files, onRemoveFile, onAppendFiles }: AttachmentsProps) {
  // An upload works with the list it was given at its start. Both controls are locked meanwhile,
  // since a later change would show on the screen but not reach the folder.
  const { isUploading } = useFileUploadContext();
  return (
    <RowContainer
      containerStyle={styles.row}
      label={i18nKeys.QK_FILE_BOX_ATTACHMENT}
      labelStyle={styles.label}
    >
      <View style={styles.files}>
        <SelectedFileList disabled={isUploading} files={files} onRemove={onRemoveFile} />
        <LocalFilesSelector disabled={isUploading} onOk={onAppendFiles} />
      </View>
    </RowContainer>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start' },
  // Level with the text of the first chip.
  label: { marginTop: 9 },
  files: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
