import { useRef, useState, type ComponentRef } from 'react';
import {
  Pressable,
  StyleSheet,
  type View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Button } from '@/components/Button';
import type { GlyphName } from '@/components/Icon';
import { fittingTitle, HeaderIcon, SCREEN_HEADER_HEIGHT } from '@/components/ScreenHeader';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { DropdownOverlay, type DropdownListProps } from './DropdownOverlay';
import type { AnchorLayout, DropdownItem } from './types';

export interface DropdownProps<Item extends DropdownItem> extends DropdownListProps<Item> {
  /** Selected at first and after every change of `data`; the first entry when absent. */
  initSelected?: Item;
  type?: 'button' | 'icon';
  icon?: GlyphName;
  btnContainerStyle?: StyleProp<ViewStyle>;
  btnTitleStyle?: StyleProp<TextStyle>;
  iconAccessibilityLabel?: string;
}

export function Dropdown<Item extends DropdownItem>({
  data,
  initSelected,
  type = 'button',
  icon = 'zt-filter',
  onItemPress,
  btnContainerStyle,
  btnTitleStyle,
  iconAccessibilityLabel = i18nKeys.QK_OPEN_MENU,
  overlayProps,
  ...props
}: DropdownProps<Item>) {
  const [selected, setSelected] = useSelection(data, initSelected);
  const [layout, setLayout] = useState<AnchorLayout>();
  const [isVisible, setIsVisible] = useState(false);
  const anchor = useRef<ComponentRef<typeof View>>(null);

  const open = () =>
    anchor.current?.measureInWindow((x, y, width, height) => {
      setLayout({ x, y, width, height });
      setIsVisible(true);
    });
  const close = () => setIsVisible(false);

  return (
    <>
      <Pressable ref={anchor} accessible={false} tabIndex={-1} onPress={open} style={styles.anchor}>
        {type === 'button' && (
          <Button
            title={selected?.label ?? ''}
            icon={icon}
            onPress={open}
            containerStyle={[styles.button, btnContainerStyle]}
            titleStyle={[styles.title, btnTitleStyle]}
            titleProps={fittingTitle}
          />
        )}
        {type === 'icon' && (
          <HeaderIcon name={icon} accessibilityLabel={iconAccessibilityLabel} onPress={open} />
        )}
      </Pressable>
      {layout && (
        <DropdownOverlay
          data={data}
          selected={selected}
          {...props}
          layout={layout}
          close={close}
          onItemPress={(item, index) => {
            setSelected(item);
            onItemPress?.(item, index);
          }}
          overlayProps={{ isVisible, onBackdropPress: close, ...overlayProps }}
        />
      )}
    </>
  );
}

/** Starts again with every new list; an emptied one keeps the last choice. */
function useSelection<Item>(data?: readonly Item[], initSelected?: Item) {
  const [source, setSource] = useState<{ data?: readonly Item[]; initSelected?: Item }>();
  const [selected, setSelected] = useState<Item>();
  if (source?.data !== data || source?.initSelected !== initSelected) {
    setSource({ data, initSelected });
    if (data?.length) setSelected(initSelected ?? data[0]);
  }
  return [selected, setSelected] as const;
}

const styles = StyleSheet.create({
  // A long choice is written smaller and then ends in dots, where it would lose its beginning.
  anchor: { alignItems: 'flex-end', justifyContent: 'center', maxWidth: '100%' },
  button: {
    maxWidth: '100%',
    height: SCREEN_HEADER_HEIGHT - 4,
    justifyContent: 'flex-end',
    paddingHorizontal: 0,
  },
  title: { flexShrink: 1, fontSize: font.size.xl },
});
