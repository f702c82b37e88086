import { Dimensions, StyleSheet } from 'react-native';
import { Input, type InputProps } from '@/components/Input';
import { colors } from '@/components/tokens';
import { isAndroid, osVersion } from '@/core/appInfo';

export interface TextAreaProps extends InputProps {
  minHeight?: number;
  maxHeight?: number;
  /** "autoFit" grows with the text between the two bounds. */
  height?: number | 'autoFit';
  hasBorder?: boolean;
  hasBorderRadius?: boolean;
}

/** On Android 8 a field must not be higher than the window. */
const getMaxHeight = () =>
  isAndroid && ['26', '27'].includes(osVersion) ? Dimensions.get('window').height : undefined;

export function TextArea({
  minHeight = 80,
  maxHeight = getMaxHeight(),
  height = 'autoFit',
  hasBorder = true,
  hasBorderRadius = hasBorder,
  theme,
  containerStyle,
  inputContainerStyle,
  inputStyle,
  ...props
}: TextAreaProps) {
  const fit = height === 'autoFit' && styles.fit;
  return (
    <Input
      {...props}
      isGrowing={height === 'autoFit'}
      multiline
      theme={{ borderColor: colors.line.secondary, ...theme }}
      containerStyle={[
        fit || { height },
        !hasBorder && styles.noBorder,
        !hasBorderRadius && styles.noRadius,
        containerStyle,
      ]}
      inputContainerStyle={[fit, inputContainerStyle]}
      inputStyle={[fit, { minHeight, maxHeight }, inputStyle]}
    />
  );
}

const styles = StyleSheet.create({
  fit: { height: 'auto' },
  noBorder: { borderWidth: 0 },
  noRadius: { borderRadius: 0 },
});
