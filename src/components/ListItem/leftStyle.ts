import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

export type LeftElementStyle = ViewStyle['alignSelf'] | StyleProp<ViewStyle>;

/** An alignment text aligns the element itself; at the top it sits level with the title. */
export const getLeftStyle = (style: LeftElementStyle): StyleProp<ViewStyle> => [
  styles.left,
  style && typeof style === 'string'
    ? { alignSelf: style, marginTop: style === 'flex-start' ? 2 : 0 }
    : style,
];

const styles = StyleSheet.create({ left: { flexShrink: 1, minWidth: 0, marginRight: 10 } });
