import { Dimensions, StyleSheet } from 'react-native';
import { Card } from '@/components/Card';
import { Input, type InputProps } from '@/components/Input';
import { colors } from '@/components/tokens';
import { isAndroid, osVersion } from '@/core/appInfo';

export interface TextAreaProps extends InputProps {
  minHeight?: number;
  maxHeight?: number;
  /** "autoFit" grows with the text between the two bounds. */
  height?: number | 'autoFit';
  hasBorder?: boolean;
  /** Draws no frame of its own: "card" makes it one among others, "row" fits it below the label of a `FieldRow`. */
  place?: keyof typeof places;
}

/** On Android 8 a field must not be higher than the window. */
const getMaxHeight = () =>
  isAndroid && ['26', '27'].includes(osVersion) ? Dimensions.get('window').height : undefined;

export function TextArea({
  place,
  minHeight = place === 'row' ? 60 : 80,
  maxHeight = getMaxHeight(),
  height = 'autoFit',
  hasBorder = !place,
  theme,
  containerStyle,
  inputContainerStyle,
  inputStyle,
  ...props
}: TextAreaProps) {
  const fit = height === 'autoFit' && styles.fit;
  const field = (
    <Input
      {...props}
      isGrowing={height === 'autoFit'}
      multiline
      theme={{ borderColor: colors.line.secondary, ...theme }}
      containerStyle={[
        fit || { height },
        !hasBorder && styles.noBorder,
        place && places[place],
        containerStyle,
      ]}
      inputContainerStyle={[fit, inputContainerStyle]}
      inputStyle={[fit, { minHeight, maxHeight }, place && texts[place], inputStyle]}
    />
  );
  return place === 'card' ? <Card style={styles.card}>{field}</Card> : field;
}

const styles = StyleSheet.create({
  fit: { height: 'auto' },
  noBorder: { borderWidth: 0, borderRadius: 0 },
  card: { padding: 0 },
});

const places = StyleSheet.create({
  card: { borderRadius: 10 },
  // The text begins where the label does, with room for the frame of a focused field.
  row: { marginHorizontal: -8, borderRadius: 8 },
});

const texts = StyleSheet.create({
  card: { paddingHorizontal: 15 },
  row: { paddingHorizontal: 8, paddingVertical: 4 },
});
