import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';

export interface MarkerViewProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  labelContainerStyle?: StyleProp<ViewStyle>;
  icon?: ReactNode;
}

/** A marker's drawing with its label above it. */
export const MarkerView = ({ label, labelStyle, labelContainerStyle, icon }: MarkerViewProps) => (
  <View style={styles.marker}>
    {label ? (
      <View style={labelContainerStyle}>
        <Text style={labelStyle}>{label}</Text>
      </View>
    ) : null}
    {icon}
  </View>
);

const styles = StyleSheet.create({ marker: { alignItems: 'center' } });
