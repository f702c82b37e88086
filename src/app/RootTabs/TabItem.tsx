import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Badge } from '@/components/Badge';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { TabBarIcon } from './TabBarIcon';
import { tabTitles } from './tabTitles';

interface TabItemProps {
  routeName: string;
  focused: boolean;
  count: number;
}

/** Below it, the longest labels would touch each other. */
const NARROW = 360;

/**
 * Picture, badge and label in one block, so that the guide can point at the whole tab. A long label
 * may reach over its tab, and leaves the presses there to the neighbour. A phone's larger letters
 * would push the labels into each other.
 */
export function TabItem({ routeName, focused, count }: TabItemProps) {
  const isNarrow = useWindowDimensions().width < NARROW;
  return (
    <View style={styles.item}>
      <View>
        <TabBarIcon routeName={routeName} focused={focused} />
        <Badge
          align="rightTop"
          value={count}
          showValue={routeName !== 'chat'}
          style={routeName === 'chat' ? styles.dot : styles.badge}
          textStyle={styles.count}
        />
      </View>
      <Text
        allowFontScaling={false}
        numberOfLines={1}
        style={[styles.label, isNarrow && styles.small]}
      >
        {tabTitles[routeName]}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  item: {
    height: '100%',
    marginHorizontal: -8,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  badge: { top: -2, right: -6 },
  dot: { top: 1, right: 1 },
  count: { fontWeight: font.weight.bold },
  label: { color: 'gray', fontSize: font.size.m },
  small: { fontSize: font.size.s },
});
