import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { PREFERENCE_TIME_COLOR } from '../../constants';
import type { DayChoice } from '../../useDayInput';

interface ChoicePanelProps {
  leaveEnable: boolean;
  currentChoice: DayChoice;
  onChoiceChange: (choice: DayChoice) => void;
}

/** Whether the day is for rest or for work. */
export function ChoicePanel({ leaveEnable, currentChoice, onChoiceChange }: ChoicePanelProps) {
  const leave = { key: 'leave', title: i18nKeys.TEACHER_PREFERENCE_ADD_LEAVE } as const;
  const time = { key: 'time', title: i18nKeys.TEACHER_PREFERENCE_ADD_TIME } as const;
  return (
    <View accessibilityRole="radiogroup" style={styles.choices}>
      {(leaveEnable ? [leave, time] : [time]).map(({ key, title }) => (
        <Pressable
          key={key}
          accessibilityRole="radio"
          aria-checked={key === currentChoice}
          onPress={() => onChoiceChange(key)}
          style={({ pressed }) => [
            styles.choice,
            styles[key],
            key === currentChoice && styles.current,
            pressed && styles.pressed,
          ]}
        >
          <Text style={[styles.title, key === 'leave' ? styles.leaveTitle : styles.timeTitle]}>
            {title}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: 12 },
  choice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // Alone it is as wide as one of two.
    maxWidth: '50%',
    minHeight: 44,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 8,
  },
  leave: { backgroundColor: '#e3e3e3' },
  time: { backgroundColor: PREFERENCE_TIME_COLOR.back },
  current: { borderColor: 'black' },
  pressed: { opacity: 0.6 },
  title: { fontSize: font.size.l },
  leaveTitle: { color: '#6a6a6a' },
  timeTitle: { color: PREFERENCE_TIME_COLOR.fore },
});
