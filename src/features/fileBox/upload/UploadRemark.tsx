/*
 * Edits the remark that is stored with every uploaded file. The text lives in the parent, and the
 * field is locked during an upload.
 */
import { StyleSheet } from 'react-native';
import { TextArea } from '@/components/TextArea';
import { WordCountIndicator } from '@/components/WordCountIndicator';
import { i18nKeys, useTranslate } from '@/i18n';
import { useFileUploadContext } from './FileUploadContext';
import { MAX_REMARK_LENGTH } from './limits';
import { RowContainer } from './RowContainer';

interface UploadRemarkProps {
  remark: string;
  setRemark: (remark: string) => void;
}

export function UploadRemark({ remark, setRemark }: UploadRemarkProps) {
  const translate = useTranslate();
  const { isUploading } = useFileUploadContext();
  // Text beyond the limit is not cut off: at 201 characters the counter gets 201 of 200, and
  // UploadHeader disables sending. Both use length, by which many emoji count as two.
  return (
    <RowContainer containerStyle={styles.column} label={i18nKeys.QK_REMARK}>
      <TextArea
        accessibilityLabel={translate(i18nKeys.QK_REMARK)}
        disabled={isUploading}
        onChangeText={setRemark}
        value={remark}
      />
      <WordCountIndicator current={remark.length} max={MAX_REMARK_LENGTH} />
    </RowContainer>
  );
}

const styles = StyleSheet.create({
  column: { flexDirection: 'column', alignItems: 'stretch', gap: 8, borderBottomWidth: 0 },
});
