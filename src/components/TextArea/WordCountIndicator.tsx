import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface WordCountIndicatorProps {
  current: number;
  /** Longer texts can be typed; the count then warns. */
  max: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  maxTextStyle?: StyleProp<TextStyle>;
}

/** How long a text is, and how long it may be; stands below its field. */
export const WordCountIndicator = ({
  current,
  max,
  containerStyle,
  textStyle,
  maxTextStyle,
}: WordCountIndicatorProps) => (
  <View style={[styles.row, containerStyle]}>
    <Text style={[styles.text, current > max && styles.tooLong, textStyle]}>{current}</Text>
    <Text style={[styles.text, maxTextStyle]}>{`/${max}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    width: '100%',
  },
  text: { color: colors.text.disabled, fontWeight: font.weight.bold },
  tooLong: { color: colors.text.error },
});
