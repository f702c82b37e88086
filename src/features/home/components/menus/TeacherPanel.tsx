import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font, shadow } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { MenuItemConfig } from '../../menuItemList';
import { homeGuideOrderOffset } from '../../useHomeGuide';
import type { PageArea, Reveal } from '../useReveal';
import { MenuItem } from './MenuItem';
import { MenuList } from './MenuList';

interface TeacherPanelProps {
  menuList: readonly MenuItemConfig[];
  reveal: Reveal;
}

/** The menus of the staff's own matters. */
export function TeacherPanel({ menuList, reveal }: TeacherPanelProps) {
  const area = useRef<PageArea>({ y: 0, height: 0 });
  return (
    <View
      onLayout={({ nativeEvent }) => {
        area.current = nativeEvent.layout;
      }}
      style={styles.panel}
    >
      <View style={styles.titleRow}>
        <View style={styles.label}>
          <Text style={styles.title}>{i18nKeys.HOME_TEACHER_PANEL_LABEL}</Text>
          <View style={styles.tag}>
            <Text style={styles.tagText}>Beta</Text>
          </View>
        </View>
      </View>
      <MenuList containerStyle={styles.menus} menuList={menuList}>
        {(menuItem, index) => (
          <MenuItem
            key={menuItem.key}
            menuItem={menuItem}
            scrollToStart={() => reveal(area.current)}
            tourGuideZoneIndex={homeGuideOrderOffset.teacherMenu + index}
          />
        )}
      </MenuList>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: 16,
    marginBottom: 16,
    borderRadius: 10,
    backgroundColor: colors.background.primary,
    overflow: 'hidden',
    ...shadow,
  },
  titleRow: { flexDirection: 'row', marginBottom: 10 },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderBottomRightRadius: 10,
    backgroundColor: colors.background.blueItem,
  },
  menus: { padding: 0 },
  title: { color: colors.text.primaryBlue },
  tag: {
    minHeight: 16,
    marginBottom: -2,
    marginLeft: 5,
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: colors.ui.orange,
  },
  tagText: { color: colors.text.inverse, fontSize: font.size.xs, lineHeight: 16 },
});
