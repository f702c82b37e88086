import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import type { UploadOption } from '../types';
import { type NamedFile, useUploadProgress } from './useUploadProgress';

interface ProgressTitleProps {
  file: NamedFile;
  uploadProcessList?: readonly UploadOption[];
  style?: StyleProp<TextStyle>;
}

/**
 * The name of a file and how far its upload has come. Where the line is too short, the name gives
 * way before its extension.
 */
export function ProgressTitle({ file, uploadProcessList, style }: ProgressTitleProps) {
  const { text, isFailed } = useUploadProgress(file, uploadProcessList);
  const [, name = '', extension = ''] = /^(.+?)(\.[^.\s]{1,5})?$/s.exec(file.fileName) ?? [];
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={[style, styles.name]}>
        {name}
      </Text>
      <Text style={[style, styles.end]}>{extension}</Text>
      {text !== '' && <Text style={[style, styles.end, isFailed && styles.failed]}>{text}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', flexShrink: 1 },
  name: { flexShrink: 1 },
  // Even digits, so that the chips beside it stand still while it counts.
  end: { flexShrink: 0, fontVariant: ['tabular-nums'] },
  failed: { color: colors.text.error },
});
