import { StyleSheet, View } from 'react-native';
import { Badge } from '@/components/Badge';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { TabBarIcon } from './TabBarIcon';

export const tabTitles: Record<string, string> = {
  home: i18nKeys.QK_TAB_HOME,
  calendar: i18nKeys.QK_TAB_CALENDAR,
  chat: i18nKeys.QK_TAB_CHAT,
  task: i18nKeys.QK_TAB_TASK,
  user: i18nKeys.QK_TAB_ME,
};

interface TabItemProps {
  routeName: string;
  focused: boolean;
  color: string;
  count: number;
}

/** Picture, badge and label in one block, so that the guide can point at the whole tab. */
export const TabItem = ({ routeName, focused, color, count }: TabItemProps) => (
  <View style={styles.item}>
    <View>
      <TabBarIcon routeName={routeName} focused={focused} />
      <Badge
        align="rightTop"
        value={count}
        showValue={routeName !== 'chat'}
        style={styles.badge}
        textStyle={styles.count}
      />
    </View>
    <Text numberOfLines={1} style={[styles.label, { color }]}>
      {tabTitles[routeName]}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  item: { minWidth: 100, height: '100%', alignItems: 'center', justifyContent: 'center' },
  badge: { top: -3, right: -6 },
  count: { fontWeight: font.weight.bold },
  label: { fontSize: font.size.m },
});
