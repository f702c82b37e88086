/*
 * Shows a file's icon, name and readable size as one pressable row, and passes the file to
 * useOpenFile when it is pressed.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { getHumanReadableSizeFromB } from '@/common/fileSizes';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { FileIcon } from '../list/FileIcon';
import type { FileBoxFile } from '../types';
import { Card } from './Card';
import { useOpenFile } from './useOpenFile';

/** The file itself: a press opens it. */
export function FileCard({ file }: { file: FileBoxFile }) {
  const { openFile } = useOpenFile();
  // The row is disabled for a file without a url, in step with openFile, which would return
  // without doing anything. The name may wrap over several lines, while the size keeps to one.
  return (
    <Card>
      <Pressable
        accessibilityRole="button"
        disabled={!file.url}
        onPress={() => openFile(file)}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <FileIcon name={file.name} />
        <View style={styles.texts}>
          <Text style={styles.name}>{file.name}</Text>
          <Text numberOfLines={1} style={styles.size}>
            {getHumanReadableSizeFromB(file.size)}
          </Text>
        </View>
      </Pressable>
    </Card>
  );
}

/**
 * With flex: 1 the texts take the width that the icon leaves, so a long name wraps inside the
 * card. The row grows with it from its minimum height of 60.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, paddingVertical: 12 },
  pressed: { opacity: 0.5 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: font.size.l, fontWeight: font.weight.bold },
  size: { color: colors.text.third, fontSize: font.size.xs },
});
