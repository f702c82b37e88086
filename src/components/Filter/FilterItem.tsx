import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';

interface FilterItemProps {
  label: string;
  children?: ReactNode;
}

export const FilterItem = ({ label, children }: FilterItemProps) => (
  <View style={styles.item}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  item: { paddingHorizontal: 15 },
  label: { marginVertical: 10, fontWeight: font.weight.bold },
});
