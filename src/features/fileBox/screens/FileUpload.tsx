import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoidingView } from '@/components/KeyboardAvoidingView';
import { SafeAreaView } from '@/components/SafeAreaView';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { useAppendableFiles } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { Attachments } from '../upload/Attachments';
import { FileUploadProvider } from '../upload/FileUploadProvider';
import { RowContainer } from '../upload/RowContainer';
import { UploadHeader } from '../upload/UploadHeader';
import { UploadRemark } from '../upload/UploadRemark';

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
        <KeyboardAvoidingView contentContainerStyle={styles.content}>
          <View style={styles.card}>
            <RowContainer label={i18nKeys.QK_FILE_BOX_PATH}>
              <Text style={styles.path}>{path}</Text>
            </RowContainer>
            <Attachments
              files={files}
              onAppendFiles={(chosen) => {
                const added = getAppendable(files, chosen);
                setFiles((current) => [...current, ...added]);
              }}
              onRemoveFile={(index) => setFiles(files.filter((_, position) => position !== index))}
            />
            <UploadRemark remark={remark} setRemark={setRemark} />
          </View>
        </KeyboardAvoidingView>
      </SafeAreaView>
    </FileUploadProvider>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  content: { alignSelf: 'center', width: '100%', maxWidth: 720, padding: 15 },
  card: {
    paddingHorizontal: 15,
    borderRadius: 8,
    backgroundColor: colors.background.primary,
  },
  path: { flex: 1 },
});
