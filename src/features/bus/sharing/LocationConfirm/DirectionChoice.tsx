import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { CheckBox } from '@/components/CheckBox';
import { type GlyphName, Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface DirectionChoiceProps {
  iconName: GlyphName;
  checkBoxText: string;
  checked: boolean;
  /** Whether the trip may be shared at this time of day. */
  enable: boolean;
  /** "HH:mm,HH:mm" */
  period?: string;
  onPress: () => void;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export const DirectionChoice = ({
  iconName,
  checkBoxText,
  checked,
  enable,
  period,
  onPress,
  textStyle,
  containerStyle,
}: DirectionChoiceProps) => (
  <Pressable
    accessible={false}
    disabled={!enable}
    onPress={onPress}
    style={[styles.column, containerStyle]}
    tabIndex={-1}
  >
    <View style={[styles.glyph, checked && styles.checkedGlyph]}>
      <Icon color={checked ? colors.icon.inverse : '#A5CBF0'} name={iconName} size={40} />
    </View>
    <CheckBox
      checked={checked}
      disabled={!enable}
      onPress={onPress}
      text={checkBoxText}
      textStyle={textStyle}
    />
    {!!period && (
      <Text style={[styles.period, !checked && styles.greyed]}>{period.replace(',', '~')}</Text>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 6 },
  glyph: { padding: 6, borderRadius: 8 },
  checkedGlyph: { backgroundColor: '#62ABEF' },
  period: { fontSize: font.size.m },
  greyed: { color: colors.text.disabled },
});
