import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Badge } from '@/components/Badge';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import type { CocType } from './types';

interface SelectorLeftProps {
  type: CocType;
  selectable: boolean;
}

/** Sets classes and clubs in, below the header of their group. */
export const SelectorLeft = ({ type, selectable }: SelectorLeftProps) =>
  selectable && (type === 'class' || type === 'club') && <View style={styles.indent} />;

interface SelectorCenterProps {
  name: string;
  badge: number;
  isGroupRow: boolean;
  color?: string;
  textStyle?: StyleProp<TextStyle>;
}

export const SelectorCenter = ({
  name,
  badge,
  isGroupRow,
  color,
  textStyle,
}: SelectorCenterProps) => (
  <View style={styles.center}>
    <Text
      accessibilityRole={isGroupRow ? 'header' : undefined}
      numberOfLines={2}
      style={[styles.name, { color }, isGroupRow && styles.groupName, textStyle]}
    >
      {name}
    </Text>
    <Badge style={styles.badge} textStyle={styles.count} value={badge} />
  </View>
);

const styles = StyleSheet.create({
  indent: { width: 20 },
  center: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  name: { flexShrink: 1, minWidth: 0, fontSize: font.size.l },
  groupName: { fontWeight: font.weight.bold },
  badge: { marginHorizontal: 10 },
  count: { fontSize: font.size.s },
});
