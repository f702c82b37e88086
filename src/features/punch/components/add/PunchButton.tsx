import { Pressable, StyleSheet } from 'react-native';
import type { PunchType } from '@/common/constant';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { mergeStyleSheet, PunchLargeFontSize, useResponsiveStyles } from '@/features/station';
import { useTranslate } from '@/i18n';
import { directions } from './directions';

interface PunchButtonProps {
  type: PunchType;
  onPress: (type: PunchType) => void;
  /** The kind of punch that is being sent. */
  runningType: PunchType | undefined;
}

export function PunchButton({ type, onPress, runningType }: PunchButtonProps) {
  const translate = useTranslate();
  const styles = useResponsiveStyles({ normal, large });
  const { title, buttonColor, textColor } = directions[type];
  const text = translate(title);
  const isWaiting = runningType !== undefined;
  return (
    <Pressable
      accessibilityLabel={text}
      accessibilityRole="button"
      aria-busy={runningType === type}
      onPress={() => onPress(type)}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: buttonColor },
        (pressed || (isWaiting && runningType !== type)) && styles.dimmed,
      ]}
    >
      {runningType === type ? (
        <ActivityIndicator color={textColor} size="large" />
      ) : (
        <Text
          numberOfLines={1}
          style={[styles.title, text.length > 4 && styles.long, { color: textColor }]}
        >
          {text}
        </Text>
      )}
    </Pressable>
  );
}

const normal = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 82,
    height: 82,
    borderRadius: 41,
  },
  dimmed: { opacity: 0.6 },
  title: { fontSize: font.size.l, fontWeight: font.weight.bold },
  long: { fontSize: font.size.m },
});
const large = mergeStyleSheet([
  normal,
  {
    button: { width: 120, height: 120, borderRadius: 60 },
    title: { fontSize: PunchLargeFontSize.xxxxl },
    long: { fontSize: PunchLargeFontSize.xl },
  },
]);
