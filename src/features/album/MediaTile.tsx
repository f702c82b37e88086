import { Image } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';
import { pressWithSpace } from '@/components/spaceKey';
import { colors } from '@/components/tokens';

interface MediaTileProps {
  preview?: string | null;
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

export const MediaTile = ({ preview, label, isSelected, onPress }: MediaTileProps) => (
  <Pressable
    accessibilityLabel={label}
    accessibilityRole="checkbox"
    aria-checked={isSelected}
    onPress={onPress}
    style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    {...pressWithSpace}
  >
    <Image source={preview} recyclingKey={preview} contentFit="cover" style={styles.picture} />
    <Image
      source={isSelected ? require('~assets/img/checkOn.png') : require('~assets/img/checkOff.png')}
      style={styles.mark}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  tile: { flex: 1, aspectRatio: 16 / 9, margin: 1 },
  pressed: { opacity: 0.7 },
  picture: { flex: 1, backgroundColor: colors.background.lightGrey },
  mark: { position: 'absolute', top: 4, right: 4, width: 22, height: 22 },
});
