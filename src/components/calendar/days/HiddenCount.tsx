import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';

const MAX = 9;

interface HiddenCountProps {
  count: number;
  size?: number;
  color?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** A corner of the day's cell, for what the cell has no room for. */
export const HiddenCount = ({
  count,
  size = 18,
  color = '#FECB45',
  textStyle,
}: HiddenCountProps) => (
  <View
    style={[styles.corner, { borderTopColor: color, borderTopWidth: size, borderLeftWidth: size }]}
  >
    <Text allowFontScaling={false} style={[styles.text, { top: -size, width: size }, textStyle]}>
      {count > MAX ? '+n' : `+${count}`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  // Two borders meet in a diagonal.
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 0,
    height: 0,
    borderLeftColor: 'transparent',
    pointerEvents: 'none',
  },
  text: {
    position: 'absolute',
    right: 0,
    paddingRight: 1,
    color: 'white',
    fontSize: font.size.xxxs,
    fontWeight: font.weight.bold,
    lineHeight: 11,
    textAlign: 'right',
  },
});
