import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useTranslate } from '@/i18n';

interface LineProps {
  /** A text key or text; a line whose label did not load has only its value. */
  label: string | undefined;
  value: string | null | undefined;
}

/** "休暇日: 2024/04/01" */
export function Line({ label, value }: LineProps) {
  const translate = useTranslate();
  const text = [label && `${translate(label)}: `, value].filter(Boolean).join('');
  return <Text style={lineStyle}>{text}</Text>;
}

export const { lineStyle } = StyleSheet.create({
  lineStyle: { flexShrink: 1, color: colors.text.third, fontSize: font.size.s },
});
