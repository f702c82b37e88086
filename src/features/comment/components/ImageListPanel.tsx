import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { ImageLoadable } from './ImageLoadable';

interface ImageListPanelProps {
  attachmentList?: readonly { imageUrl: string }[] | null;
  /** Whether a press on a picture shows it large, with all others. */
  isTouchable?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const MAX_TILES = 3;

/** The first pictures of a record, side by side; nothing at all without pictures. */
export function ImageListPanel({
  attachmentList,
  isTouchable = false,
  containerStyle,
}: ImageListPanelProps) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const images = (attachmentList ?? []).map(({ imageUrl }) => ({ url: imageUrl }));
  if (images.length === 0) return null;
  return (
    <View style={[styles.row, containerStyle]}>
      {images.slice(0, MAX_TILES).map(({ url }, index) => {
        const picture = <ImageLoadable url={url} />;
        if (!isTouchable) {
          return (
            <View key={index} style={styles.tile}>
              {picture}
            </View>
          );
        }
        return (
          <Pressable
            key={index}
            accessibilityLabel={`${translate(i18nKeys.TASK_ATTACHMENT_PHOTO)} ${index + 1}/${images.length}`}
            accessibilityRole="button"
            onPress={() => navigation.navigate('imageViewer', { images, initImageIndex: index })}
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
          >
            {picture}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  tile: {
    flex: 1,
    // A single picture keeps to its third of the row.
    maxWidth: '33.3%',
    aspectRatio: 16 / 9,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.background.secondary,
  },
  pressed: { opacity: 0.6 },
});
