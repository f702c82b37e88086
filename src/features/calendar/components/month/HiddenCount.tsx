import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';

const SIZE = 18;
const MAX = 9;

/** A corner of the day's cell, for what the cell has no room for. */
export const HiddenCount = ({ count }: { count: number }) => (
  <View style={styles.corner}>
    <Text style={styles.text}>{count > MAX ? '+n' : `+${count}`}</Text>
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
    borderTopWidth: SIZE,
    borderTopColor: '#FECB45',
    borderLeftWidth: SIZE,
    borderLeftColor: 'transparent',
    pointerEvents: 'none',
  },
  text: {
    position: 'absolute',
    top: -SIZE,
    right: 0,
    width: SIZE,
    paddingRight: 1,
    color: 'white',
    fontSize: font.size.xxxs,
    fontWeight: font.weight.bold,
    lineHeight: 11,
    textAlign: 'right',
  },
});
