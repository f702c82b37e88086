import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { getLabelSize } from '../labelSize';

/** Four signs fill two lines: 休憩 over 開始. */
function breakLabel(label: string): string {
  const signs = Array.from(label);
  return signs.length === 4 ? `${signs.slice(0, 2).join('')}\n${signs.slice(2).join('')}` : label;
}

const from = { charCount: 4, fontSize: 20 };
const to = { charCount: 10, fontSize: 12 };

export function PunchBtnText({ children: label }: { children: string }) {
  const fontSize = getLabelSize(label, font.size.xxl - 2, from, to);
  return <Text style={[styles.label, { fontSize }]}>{breakLabel(label)}</Text>;
}

const styles = StyleSheet.create({
  // Browsers would keep a long word whole, beyond the button.
  label: {
    maxWidth: '100%',
    color: colors.text.inverse,
    fontWeight: font.weight.bold,
    textAlign: 'center',
  },
});
