import { Pressable, StyleSheet, View } from 'react-native';
import { asChosen } from '@/components/asChosen';
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { ByBusStatus, type LeaveBusChoice } from '@/core/records/leave';
import { i18nKeys } from '@/i18n';
import { getBusTag } from '../leaveTexts';
import type { Ride } from './rides';

interface LeaveBusProps {
  kidBusList: readonly LeaveBusChoice[];
  onDecide: (ride: Ride) => void;
  disabled: boolean;
}

const answers = [
  { value: ByBusStatus.Take, title: i18nKeys.LEAVE_BUS_TAKE },
  { value: ByBusStatus.NotTake, title: i18nKeys.LEAVE_BUS_NOT_TAKE },
];

/** Whether the kid rides each of its buses meanwhile, there and back. */
export function LeaveBus({ kidBusList, onDecide, disabled }: LeaveBusProps) {
  if (kidBusList.length === 0) return null;
  return (
    <Card title={i18nKeys.LEAVE_BUS_TIPS}>
      {kidBusList.map(({ busId, busName, byBusList }) => (
        <View key={busId} style={styles.bus}>
          <Text numberOfLines={1} style={styles.name}>
            {busName}
          </Text>
          {byBusList.map(({ tag, isByBus }) => (
            <View key={tag} style={styles.ride}>
              <Text style={styles.direction}>{getBusTag(tag)}</Text>
              <View style={styles.answers}>
                {answers.map(({ value, title }) => (
                  <Pressable
                    key={value}
                    accessibilityRole="button"
                    disabled={disabled}
                    onPress={() => onDecide({ busId, tag, isByBus: value })}
                    style={({ pressed }) => [
                      styles.answer,
                      value === isByBus && styles.chosen,
                      pressed && styles.pressed,
                    ]}
                    {...asChosen(value === isByBus)}
                  >
                    <Text style={value === isByBus && styles.chosenTitle}>{title}</Text>
                  </Pressable>
                ))}
              </View>
            </View>
          ))}
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  bus: {
    gap: 12,
    marginTop: 14,
    padding: 12,
    paddingTop: 20,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.line.primary,
  },
  // Interrupts the frame.
  name: {
    position: 'absolute',
    top: -10,
    left: 10,
    maxWidth: '90%',
    paddingHorizontal: 6,
    color: colors.text.secondary,
    backgroundColor: colors.background.primary,
  },
  ride: { gap: 6 },
  direction: { color: colors.text.secondary },
  answers: { flexDirection: 'row', gap: 12 },
  answer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    borderWidth: 1,
    borderColor: colors.line.primary,
    borderRadius: 8,
  },
  pressed: { opacity: 0.8 },
  chosen: { backgroundColor: colors.background.blueItem },
  chosenTitle: { fontWeight: font.weight.bold },
});
