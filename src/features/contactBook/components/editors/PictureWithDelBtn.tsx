/*
 * Shows one thumbnail with a round delete button over its top right corner. The two are siblings
 * in one frame, so pressing delete does not also count as a press on the picture.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { Picture } from '../Picture';

interface PictureWithDelBtnProps {
  thumbUrl: string;
  /** What a screen reader calls the picture. */
  name: string;
  onPress: () => void;
  onRemove: () => void;
}

export function PictureWithDelBtn({ thumbUrl, name, onPress, onRemove }: PictureWithDelBtnProps) {
  const translate = useTranslate();
  return (
    <View style={styles.picture}>
      <Picture
        accessibilityLabel={name}
        containerStyle={styles.image}
        imageStyle={styles.image}
        onPress={onPress}
        url={thumbUrl}
      />
      <Pressable
        accessibilityLabel={`${name} ${translate(i18nKeys.QK_DELETE)}`}
        accessibilityRole="button"
        hitSlop={10}
        onPress={onRemove}
        style={({ pressed }) => [styles.delete, pressed && styles.pressed]}
      >
        <Icon color={colors.icon.inverse} name="delete2" size={16} />
      </Pressable>
    </View>
  );
}

/**
 * Three pictures of 28% take 84% of a line and leave 16% for the gaps between them; a fourth would
 * come to 112% and wraps. The delete button's radius of 14 is half its 28, which makes it a
 * circle.
 */
const styles = StyleSheet.create({
  picture: { width: '28%', height: 100 },
  image: { height: 100 },
  delete: {
    position: 'absolute',
    top: -8,
    right: -8,
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: colors.line.black,
  },
  pressed: { opacity: 0.6 },
});
