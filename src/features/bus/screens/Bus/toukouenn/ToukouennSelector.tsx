import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { BusLimit } from '@/common/constant/buses';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Icon } from '@/components/Icon';
import { Picker } from '@/components/pickers/Picker';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { BusTag } from '@/core/records/leave';
import { i18nKeys } from '@/i18n';
import { BusSelectorCore } from '../../../components/BusSelector';
import type { SchoolBus } from '../../../types';

interface ToukouennSelectorProps {
  onLoadingChange: (isLoading: boolean) => void;
  onBusSelected: (bus: SchoolBus) => void;
  onDirectionSelected: (direction: BusTag) => void;
}

const directions = [
  { value: BusTag.Go, label: i18nKeys.BUS_LOCATION_GO_SCHOOL_SHORT_LABEL },
  { value: BusTag.Leave, label: i18nKeys.BUS_LOCATION_GO_HOME_SHORT_LABEL },
];

const NOON_FOR_BUSES = 11;

/** A bus that runs both ways brings the kids in the morning and takes them home later on. */
function getDefaultBusDirection({ busLimit }: SchoolBus): BusTag {
  const isGoing =
    busLimit === BusLimit.GoAndLeave
      ? new Date().getHours() < NOON_FOR_BUSES
      : busLimit === BusLimit.Go;
  return isGoing ? BusTag.Go : BusTag.Leave;
}

/** The bus and the trip whose kids are recorded. */
export function ToukouennSelector({
  onLoadingChange,
  onBusSelected,
  onDirectionSelected,
}: ToukouennSelectorProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const [bus, setBus] = useState<SchoolBus>();
  const [direction, setDirection] = useState<BusTag>();

  function changeDirection(next: BusTag | undefined) {
    if (next === undefined) return;
    setDirection(next);
    onDirectionSelected(next);
  }
  function changeBus(next: SchoolBus) {
    if (next === bus) return;
    setBus(next);
    onBusSelected(next);
    changeDirection(getDefaultBusDirection(next));
  }
  return (
    <>
      {isLoading ? (
        <ActivityIndicator color={colors.ui.primary} style={styles.row} />
      ) : (
        <View style={styles.row}>
          <Pressable
            accessibilityRole="button"
            onPress={() => setIsOpen(true)}
            style={({ pressed }) => [styles.bus, pressed && styles.pressed]}
          >
            <Text ellipsizeMode="tail" numberOfLines={1} style={styles.name} variant="title">
              {bus?.name}
            </Text>
            <Icon name="zp-caret-down" size={16} />
          </Pressable>
          <Picker
            containerStyle={styles.direction}
            enabled={bus?.busLimit === BusLimit.GoAndLeave}
            labelStyle={styles.label}
            onOk={changeDirection}
            options={directions}
            selectedValue={direction}
          />
        </View>
      )}
      <BusSelectorCore
        onLoadingChange={(loading) => {
          setIsLoading(loading);
          onLoadingChange(loading);
        }}
        onOk={changeBus}
        setVisible={setIsOpen}
        visible={isOpen}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 44,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
  },
  bus: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 5, minHeight: 44 },
  pressed: { opacity: 0.6 },
  name: { flexShrink: 1 },
  direction: { justifyContent: 'center', minHeight: 44 },
  label: { fontSize: font.size.l },
});
