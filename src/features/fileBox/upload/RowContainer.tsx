/*
 * Lays out one row of the upload form, with a label of fixed width followed by the given content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';

interface RowContainerProps {
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The passed styles come last in their arrays and so win over the defaults; UploadRemark relies on
 * this to turn the row into a column without a bottom line.
 */
export const RowContainer = ({
  label,
  labelStyle,
  containerStyle,
  children,
}: RowContainerProps) => (
  <View style={[styles.row, containerStyle]}>
    <Text style={[styles.label, labelStyle]}>{label}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  label: { width: 80, color: colors.text.secondary },
});
