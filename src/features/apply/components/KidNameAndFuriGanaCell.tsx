import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface KidNameAndFuriGanaCellProps {
  name: string;
  furiGana?: string | null;
  style?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
}

/** A kid's name under its reading. */
export const KidNameAndFuriGanaCell = ({
  name,
  furiGana,
  style,
  nameStyle,
}: KidNameAndFuriGanaCellProps) => (
  <View style={[styles.cell, style]}>
    {!!furiGana && (
      <Text numberOfLines={1} style={styles.furiGana}>
        {furiGana}
      </Text>
    )}
    <Text numberOfLines={1} style={nameStyle}>
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  cell: { justifyContent: 'center' },
  furiGana: { color: colors.text.fourth, fontSize: font.size.xxs },
});
