import { StyleSheet, View } from 'react-native';
import { getLeaveColor } from '@/components/staffApplications';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

export const ICON_SIZE = 48;

interface CustomIconProps {
  /** A `ColorValue` number. */
  color: number;
  shortName: string;
}

/** Stands for a type of leave that the institution has added. */
export const CustomIcon = ({ color, shortName }: CustomIconProps) => (
  <View style={[styles.circle, { backgroundColor: getLeaveColor(color) }]}>
    <Text style={styles.letter}>{Array.from(shortName)[0]}</Text>
  </View>
);

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: ICON_SIZE,
    height: ICON_SIZE,
    borderRadius: ICON_SIZE / 2,
  },
  letter: { color: colors.text.inverse, fontSize: font.size.xxl, fontWeight: font.weight.bold },
});
