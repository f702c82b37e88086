import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldRow } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { colors, font } from '@/components/tokens';

interface ChoiceRowProps {
  label: string;
  /** The text of what is chosen. */
  children: ReactNode;
  isLocked: boolean;
}

/** A row of the form with what is chosen; the whole of it opens the choice. */
export const ChoiceRow = ({ label, children, isLocked }: ChoiceRowProps) => (
  <FieldRow label={label}>
    <View style={styles.choice}>
      {children}
      {!isLocked && <Icon color={colors.icon.primary} name="zp-caret-down" size={font.size.l} />}
    </View>
  </FieldRow>
);

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6 },
});
