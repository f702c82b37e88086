import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/tokens';

interface MediaTileProps {
  source?: string | null;
  /** How many stand beside each other. */
  columns?: number;
  /** Lies on the picture. */
  children?: ReactNode;
}

/** The place of one photo or video; without a picture, an empty one. What lies on it names it. */
export const MediaTile = ({ source, columns = 3, children }: MediaTileProps) => (
  <View style={[styles.tile, { width: `${100 / columns}%` }]}>
    <Image
      // In browsers `alt` would get lost, and the picture be read out by its file's name.
      accessibilityLabel=""
      contentFit="cover"
      recyclingKey={source}
      source={source}
      style={styles.picture}
    />
    {children}
  </View>
);

/** The tiles of one page. */
export const MediaPage = ({ pageWidth, children }: { pageWidth: number; children: ReactNode }) => (
  <View style={[styles.page, { width: pageWidth }]}>{children}</View>
);

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { aspectRatio: 16 / 9, padding: 1 },
  picture: { flex: 1, borderRadius: 3, backgroundColor: colors.background.lightGrey },
});
