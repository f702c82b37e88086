import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useTranslate } from '@/i18n';

export interface RowProps {
  /** The institution's own text, or a text key; without it the row continues the one above. */
  label?: string;
  /** A note below the row. */
  tips?: string;
  required?: boolean;
  /** Puts the content below its label. */
  vertical?: boolean;
  /** Leaves out the line above, for the first row of a card. */
  noBorder?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A label and what belongs to it, in the card of an application. */
export function Row({
  label = '',
  tips = '',
  required = false,
  vertical = false,
  noBorder = false,
  containerStyle,
  children,
}: RowProps) {
  const translate = useTranslate();
  const note = !!tips && <Text style={styles.tips}>{tips}</Text>;
  return (
    <View style={[styles.row, !noBorder && styles.line, containerStyle]}>
      <View style={!vertical && styles.sides}>
        {!!label && (
          <Text style={[styles.label, !vertical && styles.left]}>
            {translate(label)}
            {required && <Text style={styles.required}> *</Text>}
          </Text>
        )}
        {vertical && note}
        <View style={vertical ? styles.below : styles.right}>{children}</View>
      </View>
      {!vertical && note}
    </View>
  );
}

export const styles = StyleSheet.create({
  row: { marginHorizontal: 15, paddingVertical: 7 },
  line: { borderTopWidth: 1, borderTopColor: colors.line.secondary },
  sides: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 32 },
  label: { color: colors.text.secondary, lineHeight: font.size.m * 1.6 },
  left: { maxWidth: '50%' },
  required: { color: colors.text.error },
  right: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 12,
  },
  below: { marginTop: 4 },
  tips: {
    marginBottom: 4,
    color: colors.text.third,
    fontSize: font.size.s,
    lineHeight: font.size.s * 1.6,
  },
  indent: { marginLeft: 30 },
});
