import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Badge } from '@/components/Badge';
import { user as drawings } from '@/components/drawings/user';
import { Text } from '@/components/Text';
import { useNavigation, type PlainRouteName } from '@/core/navigation';
import { SettingItem } from './SettingItem';

export interface MenuItemProps {
  icon?: keyof typeof drawings;
  /** A text key or a text. */
  name?: string;
  /** What is set at present. */
  value?: string;
  /** How much waits behind the row. */
  badge?: number;
  isLast?: boolean;
  /** The route that a press opens, unless there is an `onPressCb`. */
  url?: PlainRouteName;
  onPressCb?: () => void;
  /** In place of the drawing. */
  leftComponent?: ReactNode;
  /** In place of name, badge and value. */
  centerComponent?: ReactNode;
  /** In place of the arrow. */
  rightComponent?: ReactNode;
  itemContainerStyles?: StyleProp<ViewStyle>;
}

/** One row of a `MenuGroup`. */
export function MenuItem({
  icon,
  name = '',
  value,
  badge = 0,
  isLast = false,
  url,
  onPressCb,
  leftComponent,
  centerComponent,
  rightComponent,
  itemContainerStyles,
}: MenuItemProps) {
  const navigation = useNavigation();
  const open = url && (() => navigation.navigate(url));
  return (
    <SettingItem
      containerStyle={[styles.row, !isLast && styles.line, itemContainerStyles]}
      leftElement={leftComponent ?? (icon && drawings[icon]({ width: 30, height: 30 }))}
      titleElement={
        centerComponent ?? (
          <View style={styles.title}>
            <Text
              numberOfLines={1}
              variant="row"
              style={[styles.name, value !== undefined && styles.whole]}
            >
              {name}
            </Text>
            <Badge value={badge} />
            {value !== undefined && (
              <Text numberOfLines={2} variant="note" style={styles.value}>
                {value}
              </Text>
            )}
          </View>
        )
      }
      rightElement={rightComponent}
      rightIcon="zt-details"
      onPress={onPressCb ?? open}
    />
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 50, paddingHorizontal: 0, paddingVertical: 10, borderWidth: 0 },
  line: { borderBottomWidth: 1 },
  // A value that is too long for that goes below: the ends of names differ more than their beginnings.
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 2 },
  name: { flexGrow: 1, flexShrink: 1 },
  whole: { flexShrink: 0 },
  value: { flexShrink: 1 },
});
