import type { StyleProp, TextStyle } from 'react-native';

export interface DropdownItem {
  key?: string;
  label: string;
  /** Called in place of the menu's `onItemPress`; the selection stays as it is. */
  onPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
}

/** Where the anchor stands in the window. */
export interface AnchorLayout {
  x: number;
  y: number;
  width: number;
  height: number;
}
