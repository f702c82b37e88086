import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { ByBusStatus, type LeaveBusChoice } from '@/core/records/leave';
import { i18nKeys } from '@/i18n';
import { getBusTag } from '../leaveTexts';
import type { LeaveDispatch } from '../useLeaveForm';

interface LeaveBusProps {
  kidBusList: readonly LeaveBusChoice[];
  dispatch: LeaveDispatch;
  disabled: boolean;
}

const answers = [
  { byBus: ByBusStatus.Take, title: i18nKeys.LEAVE_BUS_TAKE },
  { byBus: ByBusStatus.NotTake, title: i18nKeys.LEAVE_BUS_NOT_TAKE },
];

/** Whether the kid rides each of its buses meanwhile, there and back. */
export function LeaveBus({ kidBusList, dispatch, disabled }: LeaveBusProps) {
  if (kidBusList.length === 0) return null;
  return (
    <Card title={i18nKeys.LEAVE_BUS_TIPS}>
      {kidBusList.map(({ busId, busName, byBusList }) => (
        <View key={busId} style={styles.bus}>
          <Text numberOfLines={1} style={styles.name}>
            {busName}
          </Text>
          {byBusList.map(({ tag: busTag, isByBus }) => (
            <View key={busTag} style={styles.ride}>
              <Text style={styles.direction}>{getBusTag(busTag)}</Text>
              <View style={styles.answers}>
                {answers.map(({ byBus, title }) => (
                  <View key={byBus} aria-selected={byBus === isByBus} style={styles.answer}>
                    <Button
                      containerStyle={[styles.button, byBus === isByBus && styles.chosen]}
                      disabled={disabled}
                      onPress={() =>
                        dispatch({ type: 'updateByBusState', payload: { busId, busTag, byBus } })
                      }
                      title={title}
                      titleStyle={byBus === isByBus && styles.chosenTitle}
                      type="outline"
                    />
                  </View>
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
  answer: { flex: 1 },
  button: { height: 44 },
  chosen: { backgroundColor: colors.background.blueItem },
  // Also where nothing can be pressed, it is there to be read.
  chosenTitle: { color: colors.text.primary, fontWeight: font.weight.bold },
});
