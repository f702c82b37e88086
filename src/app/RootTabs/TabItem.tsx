import { StyleSheet, View } from 'react-native';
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

/**
 * Picture, badge and label in one block, so that the guide can point at the whole tab. A long label
 * may reach over its tab, and leaves the presses there to the neighbour.
 */
export const TabItem = ({ routeName, focused, count }: TabItemProps) => (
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
    <Text numberOfLines={1} style={styles.label}>
      {tabTitles[routeName]}
    </Text>
  </View>
);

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
});
