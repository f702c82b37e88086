import { StyleSheet } from 'react-native';
import { FieldRow, type FieldRowProps } from '@/components/Card';
import { colors } from '@/components/tokens';

/** Every row of a record, whether it is read or written. With so many texts its lines are stronger. */
export const RowWrapper = ({ containerStyle, ...props }: FieldRowProps) => (
  <FieldRow {...props} containerStyle={[styles.row, containerStyle]} />
);

const styles = StyleSheet.create({ row: { borderTopColor: colors.line.primary } });
