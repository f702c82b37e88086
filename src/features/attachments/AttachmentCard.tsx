import { Image, Pressable, StyleSheet, View } from 'react-native';
import { getReadableFileSize } from '@/common/fileSizes';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useOrientationChange } from '@/core/hooks';
import { getFileExtension, getFileIcon } from '@/features/files';
import type { AttachmentRecord } from './types';

interface AttachmentCardProps {
  attachment: AttachmentRecord;
  onPress: (attachment: AttachmentRecord) => void;
}

export function AttachmentCard({ attachment, onPress }: AttachmentCardProps) {
  const { width } = useOrientationChange();
  const { fileName, size } = attachment;
  const extension = getFileExtension(fileName).toUpperCase();
  const readableSize = getReadableFileSize(size);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(attachment)}
      style={({ pressed }) => [
        styles.card,
        { maxWidth: Math.floor((width * 2) / 3) },
        pressed && styles.pressed,
      ]}
    >
      <Image source={getFileIcon(fileName)} style={styles.icon} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {fileName}
        </Text>
        <Text numberOfLines={1} style={styles.size}>
          {extension ? `${extension} - ${readableSize}` : readableSize}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minWidth: 150,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.line.secondary,
    borderRadius: 8,
    backgroundColor: colors.background.primary,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  icon: { width: 32, height: 32 },
  texts: { flexShrink: 1, gap: 2 },
  name: { fontWeight: font.weight.bold },
  size: { fontSize: font.size.xs, color: colors.text.third },
});
