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
  const items = convertSimpleMarkdown(content, (line) => line.items).flat();
  const [height] = useState(() => new Animated.Value(isLate ? 0 : HEIGHT));
  useEffect(() => {
    Animated.timing(height, { toValue: HEIGHT, duration: 250, useNativeDriver: false }).start();
  }, [height]);

  return (
    <Animated.View style={[styles.place, { height }]}>
      {/* Its links are controls of their own, so that only the glyph is a button to keys and screen readers. */}
      <Pressable accessible={false} onPress={onPress} style={styles.bar} tabIndex={-1}>
        <Pressable
          accessibilityLabel={items.map((it) => (it.type === 'link' ? it.title : it.text)).join('')}
          accessibilityRole="button"
          onPress={onPress}
          style={styles.glyph}
        >
          <Icon name="zt-announcement" color={colors.text.primaryRed} size={font.size.xxl} />
        </Pressable>
        <Marquee>
          <Line items={items} />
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
  glyph: { justifyContent: 'center', height: HEIGHT, paddingLeft: 10, paddingRight: 5 },
});
