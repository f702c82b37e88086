import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { convertSimpleMarkdown } from '@/common/markdown';
import { Icon } from '@/components/Icon';
import { adjustOpacity, colors, font } from '@/components/tokens';
import { Line } from './Line';
import { Marquee } from './Marquee';

interface BannerProps {
  content: string;
  /** Unfolds, because the page below it is already being read. */
  isLate: boolean;
  onPress: () => void;
}

const HEIGHT = 40;

export function Banner({ content, isLate, onPress }: BannerProps) {
  const [height] = useState(() => new Animated.Value(isLate ? 0 : HEIGHT));
  useEffect(() => {
    Animated.timing(height, { toValue: HEIGHT, duration: 250, useNativeDriver: false }).start();
  }, [height]);

  return (
    <Animated.View style={[styles.place, { height }]}>
      <Pressable accessibilityRole="button" onPress={onPress} style={styles.bar}>
        <Icon
          name="zt-announcement"
          color={colors.text.primaryRed}
          size={font.size.xxl}
          style={styles.icon}
        />
        <Marquee>
          <Line items={convertSimpleMarkdown(content, ({ items }) => items).flat()} />
        </Marquee>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { overflow: 'hidden' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    backgroundColor: adjustOpacity(colors.ui.primaryRed, '44'),
  },
  icon: { paddingLeft: 10, paddingRight: 5 },
});
