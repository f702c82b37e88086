import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldGroup, FieldRow } from '@/components/Card';
import { KeyboardAvoidingView } from '@/components/KeyboardAvoidingView';
import { SafeAreaView } from '@/components/SafeAreaView';
import { TextArea, WordCountIndicator } from '@/components/TextArea';
import { colors, column } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import {
  LocalFilesSelector,
  type PickedFile,
  SelectedFileList,
  useAppendableFiles,
} from '@/features/files';
import { i18nKeys, useTranslate } from '@/i18n';
import { FileUploadProvider, useFileUploadContext } from './FileUploadProvider';
import { MAX_REMARK_LENGTH, UploadHeader } from './UploadHeader';

/** Sends chosen files of the device into a folder of the file box. */
export function FileUpload() {
  const { path, directoryId, ...params } = useRouteParams<'qKFileUpload'>();
  const [files, setFiles] = useState(params.files);
  const [remark, setRemark] = useState('');
  const haveClickedRef = useRef(false);
  const getAppendable = useAppendableFiles(i18nKeys.QK_FILE_BOX);

  return (
    <FileUploadProvider>
      <SafeAreaView style={styles.screen}>
        <UploadHeader {...{ haveClickedRef, directoryId, files, remark, path }} />
        <KeyboardAvoidingView contentContainerStyle={[column.form, styles.content]}>
          <FieldGroup>
            <FieldRow label={i18nKeys.QK_FILE_BOX_PATH} value={path} />
            <Attachments
              files={files}
              onAppendFiles={(chosen) => {
                const added = getAppendable(files, chosen);
                setFiles((current) => [...current, ...added]);
              }}
              onRemoveFile={(index) => setFiles(files.filter((_, position) => position !== index))}
            />
            <UploadRemark remark={remark} setRemark={setRemark} />
          </FieldGroup>
        </KeyboardAvoidingView>
      </SafeAreaView>
    </FileUploadProvider>
  );
}

interface AttachmentsProps {
  files: readonly PickedFile[];
  onRemoveFile: (index: number) => void;
  onAppendFiles: (files: PickedFile[]) => void;
}

function Attachments({ files, onRemoveFile, onAppendFiles }: AttachmentsProps) {
  const { isUploading } = useFileUploadContext();
  return (
    <FieldRow isBelow label={i18nKeys.QK_FILE_BOX_ATTACHMENT}>
      <View style={styles.files}>
        <SelectedFileList disabled={isUploading} files={files} onRemove={onRemoveFile} />
        <LocalFilesSelector disabled={isUploading} onOk={onAppendFiles} />
      </View>
    </FieldRow>
  );
}

interface UploadRemarkProps {
  remark: string;
  setRemark: (remark: string) => void;
}

function UploadRemark({ remark, setRemark }: UploadRemarkProps) {
  const translate = useTranslate();
  const { isUploading } = useFileUploadContext();
  return (
    <FieldRow isBelow label={i18nKeys.QK_REMARK}>
      <TextArea
        accessibilityLabel={translate(i18nKeys.QK_REMARK)}
        disabled={isUploading}
        onChangeText={setRemark}
        value={remark}
      />
      <WordCountIndicator current={remark.length} max={MAX_REMARK_LENGTH} />
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  content: { padding: 20 },
  files: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
