import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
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
  return (
    <Text style={styles.line} variant="note">
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ line: { flexShrink: 1 } });
