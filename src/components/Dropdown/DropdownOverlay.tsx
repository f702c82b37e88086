import type { ReactNode } from 'react';
import {
  FlatList,
  StyleSheet,
  useWindowDimensions,
  View,
  type FlatListProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Overlay, type OverlayProps } from '@/components/Overlay';
import { isAndroid } from '@/core/appInfo';
import { DropdownRow } from './DropdownRow';
import { placePanel } from './placement';
import type { AnchorLayout, DropdownItem } from './types';

/** The menu has faded out by then, so that a dialog or a screen can follow it. */
const CHOICE_DELAY = 200;

const getKey = ({ key, label }: DropdownItem) => key ?? label;

export interface DropdownListProps<Item extends DropdownItem> extends Partial<
  Omit<FlatListProps<Item>, 'data' | 'children'>
> {
  data?: readonly Item[];
  /** The item with the check mark. */
  selected?: DropdownItem;
  showCheckIcon?: boolean;
  onItemPress?: (item: Item, index: number) => void;
  overlayProps?: Partial<OverlayProps>;
  /** Drawn in place of the list. */
  children?: ReactNode;
  absoluteLayout?: StyleProp<ViewStyle>;
}

interface DropdownOverlayProps<Item extends DropdownItem> extends DropdownListProps<Item> {
  layout: AnchorLayout;
  close: () => void;
}

export function DropdownOverlay<Item extends DropdownItem>({
  layout,
  close,
  data,
  selected,
  showCheckIcon = true,
  onItemPress,
  overlayProps,
  children,
  absoluteLayout,
  ...listProps
}: DropdownOverlayProps<Item>) {
  const { room, panel } = placePanel(layout, useWindowDimensions());

  const choose = (item: Item, index: number) => {
    close();
    setTimeout(() => {
      if (item.onPress) item.onPress();
      else onItemPress?.(item, index);
    }, CHOICE_DELAY);
  };

  return (
    <Overlay
      animationType="fade"
      transparent
      backdropStyle={styles.backdrop}
      overlayContainerStyle={[styles.room, room, absoluteLayout]}
      overlayStyle={[styles.panel, panel]}
      {...overlayProps}
    >
      <View style={styles.card}>
        <View style={styles.pointer} />
        {children ?? (
          <FlatList
            accessibilityRole={showCheckIcon ? 'radiogroup' : 'menu'}
            data={data}
            keyExtractor={getKey}
            renderItem={({ item, index }) => (
              <DropdownRow
                item={item}
                isFirst={index === 0}
                isSelected={selected !== undefined && getKey(item) === getKey(selected)}
                showCheckIcon={showCheckIcon}
                onPress={() => choose(item, index)}
              />
            )}
            style={styles.list}
            {...listProps}
          />
        )}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'transparent' },
  room: { position: 'absolute' },
  panel: { padding: 0, backgroundColor: 'transparent', elevation: 0 },
  card: {
    flexShrink: 1,
    borderRadius: 5,
    backgroundColor: 'white',
    ...(isAndroid
      ? { elevation: 3 }
      : {
          shadowColor: '#999999',
          shadowOffset: { width: 0, height: 0 },
          shadowOpacity: 0.3,
          shadowRadius: 5,
        }),
  },
  pointer: {
    position: 'absolute',
    top: -5,
    right: 5,
    width: 20,
    height: 20,
    borderRadius: 3,
    backgroundColor: 'white',
    transform: [{ rotate: '45deg' }],
  },
  list: { flexGrow: 0, borderRadius: 5 },
});
