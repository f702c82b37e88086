import { Pressable, StyleSheet } from 'react-native';
import { convertSimpleMarkdown } from '@/common/markdown';
import { Icon } from '@/components/Icon';
import { adjustOpacity, colors, font } from '@/components/tokens';
import { Line } from './Line';
import { Marquee } from './Marquee';

interface BannerProps {
  content: string;
  onPress: () => void;
}

export const Banner = ({ content, onPress }: BannerProps) => (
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
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    backgroundColor: adjustOpacity(colors.ui.primaryRed, '44'),
  },
  icon: { paddingLeft: 10, paddingRight: 5 },
});
