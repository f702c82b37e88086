import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsWide } from '@/components/useIsWide';

interface LocationBackgroundProps {
  /** Fills the whole area. */
  backgroupImage?: number;
  /** Lies along the bottom edge. */
  bottomImage?: number;
  children: ReactNode;
}

const sky: number = require('~assets/img/punch/zeve/ipad-vertical-bg.png');
const ground: number = require('~assets/img/punch/zeve/ipad-cross.png');

export const LocationBackground = ({
  backgroupImage = sky,
  bottomImage = ground,
  children,
}: LocationBackgroundProps) => (
  <View style={styles.fill}>
    <Image aria-hidden contentFit="cover" source={backgroupImage} style={StyleSheet.absoluteFill} />
    <Image
      aria-hidden
      contentFit="cover"
      source={bottomImage}
      style={[styles.bottom, { height: useIsWide() ? 300 : 150 }]}
    />
    <View style={styles.fill}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bottom: { position: 'absolute', right: 0, bottom: 0, left: 0 },
});
