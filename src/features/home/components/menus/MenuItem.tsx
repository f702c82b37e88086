import { Pressable, StyleSheet, View } from 'react-native';
import { usePrepareScreen } from '@/core/navigation';
import type { MenuItemConfig } from '../../menuItemList';
import { useHomeGuide } from '../../useHomeGuide';
import { useMenuNavigate } from '../../useMenuNavigate';
import { MenuItemBase } from './MenuItemBase';

interface MenuItemProps {
  menuItem: MenuItemConfig;
  tourGuideZoneIndex: number;
  scrollToStart: () => void;
}

export function MenuItem({ menuItem, tourGuideZoneIndex, scrollToStart }: MenuItemProps) {
  const { TourGuideZone } = useHomeGuide();
  const navigate = useMenuNavigate();
  const prepare = usePrepareScreen();
  return (
    <View style={styles.cell}>
      <TourGuideZone name={menuItem.key} index={tourGuideZoneIndex} moveIntoView={scrollToStart}>
        <Pressable
          accessibilityRole="button"
          onPress={() => navigate(menuItem.key)}
          onPressIn={() => void prepare(menuItem.key)}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <MenuItemBase menuItem={menuItem} />
        </Pressable>
      </TourGuideZone>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { width: '25%', alignItems: 'center' },
  button: { alignItems: 'center' },
  pressed: { opacity: 0.6 },
});
