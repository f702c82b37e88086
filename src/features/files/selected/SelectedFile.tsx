import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import type { UploadOption } from '../types';

export interface NamedFile {
  fileName: string;
}

/** What stands in brackets behind the name of a file; nothing before its upload has begun. */
function useUploadProgress({ fileName }: NamedFile, uploadProcessList?: readonly UploadOption[]) {
  const translate = useTranslate();
  const entry = uploadProcessList?.find((it) => it.fileName === fileName);
  if (!entry) return { text: '', percent: 0, isFailed: false };
  const { uploadFailed: isFailed, percentProgress } = entry;
  const percent = percentProgress * 100;
  const text = isFailed ? translate(i18nKeys.QK_ERROR) : `${percent.toFixed(2)}%`;
  return { text: `(${text})`, percent, isFailed };
}

interface ProgressTitleProps {
  file: NamedFile;
  uploadProcessList?: readonly UploadOption[];
  style?: StyleProp<TextStyle>;
}

/**
 * The name of a file and how far its upload has come. Where the line is too short, the name gives
 * way before its extension.
 */
function ProgressTitle({ file, uploadProcessList, style }: ProgressTitleProps) {
  const { text, isFailed } = useUploadProgress(file, uploadProcessList);
  const [, name = '', extension = ''] = /^(.+?)(\.[^.\s]{1,5})?$/s.exec(file.fileName) ?? [];
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={[style, styles.name]}>
        {name}
      </Text>
      <Text style={[style, styles.end]}>{extension}</Text>
      {text !== '' && <Text style={[style, styles.end, isFailed && styles.error]}>{text}</Text>}
    </View>
  );
}

export interface SelectedFileProps {
  file: NamedFile;
  /** Tells how far the file has come. */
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
  line: { flexDirection: 'row', alignItems: 'baseline', flexShrink: 1 },
  name: { flexShrink: 1 },
  // Even digits, so that the chips beside it stand still while it counts.
  end: { flexShrink: 0, fontVariant: ['tabular-nums'] },
  error: { color: colors.text.error },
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
