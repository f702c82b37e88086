import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useTranslate } from '@/i18n';

interface LeaveInputItemProps {
  title?: string;
  required?: boolean;
  /** Stands below the title, and explains what is wanted. */
  tip?: string;
  /** Puts the field below its title. */
  isBelow?: boolean;
  /** Off above a row that belongs to it. */
  hasLine?: boolean;
  children: ReactNode;
}

/** A row of the leave's form. */
export function LeaveInputItem({
  title = '',
  required = false,
  tip,
  isBelow = false,
  hasLine = true,
  children,
}: LeaveInputItemProps) {
  const translate = useTranslate();
  return (
    <View style={[styles.row, isBelow && styles.below, !hasLine && styles.withoutLine]}>
      <View style={!isBelow && styles.title}>
        <Text style={styles.titleText}>
          {translate(title)}
          {required && <Text style={styles.required}> *</Text>}
        </Text>
        {!!tip && <Text style={styles.tip}>{tip}</Text>}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 46,
    marginLeft: 12,
    paddingRight: 12,
    paddingVertical: 5,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  below: { flexDirection: 'column', alignItems: 'stretch', paddingVertical: 12 },
  withoutLine: { borderBottomWidth: 0 },
  title: { flexShrink: 1 },
  titleText: { color: colors.text.secondary },
  required: { color: colors.text.error },
  tip: { marginTop: 4, color: colors.text.third, fontSize: font.size.s },
});
