import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { keyExtractor } from '@/components/keyExtractor';
import { groupMenus } from '../../menuItemList';
import type { MenuItemConfig } from '../../types';
import { homeGuideOrderOffset } from '../../useHomeGuide';
import { MenuItem } from './MenuItem';
import { MenuList } from './MenuList';
import { TeacherPanel } from './TeacherPanel';

interface MenuProps {
  menuList: readonly MenuItemConfig[];
  isLoading: boolean;
  scrollToStart: () => void;
}

export function Menu({ menuList, isLoading, scrollToStart }: MenuProps) {
  const { kidMenus, teacherMenus } = groupMenus(menuList);

  if (isLoading) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="large" />
      </View>
    );
  }
  const drawFrom = (firstIndex: number) => (menuItem: MenuItemConfig, index: number) => (
    <MenuItem
      key={keyExtractor(index, menuItem.name)}
      menuItem={menuItem}
      scrollToStart={scrollToStart}
      tourGuideZoneIndex={firstIndex + index}
    />
  );
  return (
    <>
      <MenuList menuList={kidMenus}>{drawFrom(homeGuideOrderOffset.menu)}</MenuList>
      {teacherMenus.length > 0 && (
        <TeacherPanel>
          <MenuList containerStyle={styles.teacherMenus} menuList={teacherMenus}>
            {drawFrom(homeGuideOrderOffset.teacherMenu)}
          </MenuList>
        </TeacherPanel>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  loading: { height: 190, marginTop: 16, marginHorizontal: 30, marginBottom: 30, paddingTop: 50 },
  teacherMenus: { padding: 0 },
});
