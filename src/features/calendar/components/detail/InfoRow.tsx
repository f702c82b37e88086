import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { icons } from '@/components/drawings/icons';

interface InfoRowProps {
  icon: keyof typeof icons;
  children: ReactNode;
}

/** A line of the panel, led by a small picture. */
export function InfoRow({ icon, children }: InfoRowProps) {
  const Picture = icons[icon];
  return (
    <View style={styles.row}>
      <Picture height={20} style={styles.picture} width={20} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 24 },
  picture: { flexShrink: 0 },
});
