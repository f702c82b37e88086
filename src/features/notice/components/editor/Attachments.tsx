import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import type { AttachmentRecord } from '@/features/attachments';
import { type FileBoxFile, FileBoxSelector } from '@/features/fileBox';
import {
  isUnderway,
  LocalFilesSelector,
  type PickedFile,
  SelectedFileList,
} from '@/features/files';
import { i18nKeys } from '@/i18n';

interface AttachmentsProps {
  disabled: boolean;
  uploading: boolean;
  attachments: readonly AttachmentRecord[];
  onRemoveFile: (index: number) => void;
  onAddLocalFiles: (files: PickedFile[]) => void;
  onAddFileBoxFiles: (files: FileBoxFile[]) => void;
}

/** The files that go with a notice, and the ways to add more. */
export const Attachments = ({
  disabled,
  uploading,
  attachments,
  onRemoveFile,
  onAddLocalFiles,
  onAddFileBoxFiles,
}: AttachmentsProps) => (
  <View style={styles.panel}>
    <Text style={styles.label}>{i18nKeys.QK_BUTTON_UPLOAD_ATT}</Text>
    <View style={styles.files}>
      <SelectedFileList
        disabled={disabled}
        files={attachments}
        isUploading={({ uploadOption }) => isUnderway(uploadOption)}
        onRemove={onRemoveFile}
        uploadProcessList={attachments.flatMap(({ uploadOption }) => uploadOption ?? [])}
      />
      <LocalFilesSelector disabled={disabled} onOk={onAddLocalFiles} uploading={uploading} />
      <FileBoxSelector disabled={disabled} onOK={onAddFileBoxFiles} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: { gap: 8, marginTop: 4 },
  label: { color: colors.text.secondary },
  files: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
