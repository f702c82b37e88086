import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Button } from '@/components/Button';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import type { UploadOption } from '../types';
import { ProgressTitle } from './ProgressTitle';
import { type NamedFile, useUploadProgress } from './useUploadProgress';

export interface SelectedFileProps {
  file: NamedFile;
  /** Without one the upload of the screen tells how far the file has come. */
  uploadProcessList?: readonly UploadOption[];
  isUploading?: boolean;
  disabled?: boolean;
  onRemove: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** A chosen file; a press takes it away again. */
export function SelectedFile({
  file,
  uploadProcessList,
  isUploading = false,
  disabled = false,
  onRemove,
  containerStyle,
  titleStyle,
}: SelectedFileProps) {
  const translate = useTranslate();
  const { text, percent, isFailed } = useUploadProgress(file, uploadProcessList);
  return (
    <Button
      accessibilityLabel={`${file.fileName}${text} ${translate(i18nKeys.QK_DELETE)}`}
      containerStyle={[styles.chip, containerStyle]}
      disabled={disabled}
      icon="delete2"
      iconRight
      loading={isUploading}
      loadingRight
      onPress={onRemove}
      title={(style) => (
        <>
          <View style={[styles.sent, isFailed ? styles.failed : { width: `${percent}%` }]} />
          <ProgressTitle
            file={file}
            style={[style, text !== '' && styles.title, titleStyle]}
            uploadProcessList={uploadProcessList}
          />
        </>
      )}
      type="outline"
    />
  );
}

const styles = StyleSheet.create({
  chip: { maxWidth: '100%' },
  // Stays readable while the chip is disabled: this is when everybody looks at it.
  title: { color: colors.text.primary },
  sent: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    backgroundColor: colors.background.blueItem,
  },
  failed: { right: 0, backgroundColor: colors.background.orangeItem },
});
