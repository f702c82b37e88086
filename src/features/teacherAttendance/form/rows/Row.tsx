import { StyleSheet } from 'react-native';
import { FieldRow, type FieldRowProps } from '@/components/Card';

export type RowProps = Omit<FieldRowProps, 'value'>;

/** A row of an application. The institution words its labels itself: none takes more than half. */
export const Row = (row: RowProps) => <FieldRow labelStyle={styles.label} {...row} />;

export const styles = StyleSheet.create({
  label: { maxWidth: '50%' },
  indent: { marginLeft: 45 },
});
