import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface TitleRowProps {
  title: string;
  rightComponent?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export const TitleRow = ({ title, rightComponent, textStyle, containerStyle }: TitleRowProps) => (
  <View style={[styles.row, containerStyle]}>
    <Text style={[styles.title, textStyle]}>{title}</Text>
    {rightComponent}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 30,
  },
  title: { color: colors.text.secondary, fontSize: font.size.m },
});
