import { useEffect, useRef } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { MAX_HOUR, MAX_MINUTE } from '@/common/constant/time';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useStableCallback } from '@/core/hooks';
import { padZeroStart } from '@/core/texts';
import { i18nKeys, useTranslate } from '@/i18n';
import { WheelPickerCore } from '../WheelPicker';
import { WHEEL_HEIGHT } from '../WheelPicker/sizes';
import { correctStep, correctTime, type PickedTime } from './correctTime';

export interface WheelTimePickerCoreProps {
  time: PickedTime;
  /** 1 to 30 minutes. */
  minuteStep?: number;
  /** Also called at once when the given time is none that the wheels can show. */
  onChange?: (time: PickedTime) => void;
  wheelWidth?: number;
  selectedItemStyle?: StyleProp<ViewStyle>;
  hourItemStyle?: StyleProp<TextStyle>;
  minuteItemStyle?: StyleProp<TextStyle>;
  separatorStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const createOptions = (last: number, step = 1) =>
  Array.from({ length: Math.floor(last / step) + 1 }, (_, index) => ({
    value: index * step,
    label: padZeroStart(index * step),
  }));
const hours = createOptions(MAX_HOUR);

export function WheelTimePickerCore({
  time,
  minuteStep = 1,
  onChange,
  wheelWidth = 80,
  selectedItemStyle,
  hourItemStyle,
  minuteItemStyle,
  separatorStyle,
  containerStyle,
}: WheelTimePickerCoreProps) {
  const translate = useTranslate();
  const corrected = correctTime(time, minuteStep);
  const isCorrect = corrected === time;
  /** Both wheels can settle before the first one's time has come back. */
  const latest = useRef(corrected);
  const change = useStableCallback((part: Partial<PickedTime>) => {
    latest.current = { ...latest.current, ...part };
    onChange?.(latest.current);
  });

  const { hour, minute } = corrected;
  useEffect(() => {
    latest.current = { hour, minute };
    if (!isCorrect) change({});
  }, [hour, minute, isCorrect, change]);

  const wheel = {
    selectedItemStyle,
    width: wheelWidth,
  };
  return (
    <View style={[styles.wheels, containerStyle]}>
      <WheelPickerCore
        {...wheel}
        accessibilityLabel={translate(i18nKeys.QK_HOUR)}
        data={hours}
        itemTextStyle={hourItemStyle}
        onValueChanged={({ item }) => change({ hour: Number(item.value) })}
        value={hour}
      />
      <Text style={[styles.separator, separatorStyle]}>:</Text>
      <WheelPickerCore
        {...wheel}
        accessibilityLabel={translate(i18nKeys.QK_MINUTE)}
        data={createOptions(MAX_MINUTE, correctStep(minuteStep))}
        itemTextStyle={minuteItemStyle}
        onValueChanged={({ item }) => change({ minute: Number(item.value) })}
        value={minute}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: WHEEL_HEIGHT,
    overflow: 'hidden',
  },
  separator: {
    paddingHorizontal: 16,
    fontSize: font.size.xxl + 2,
    fontWeight: font.weight.bold,
    color: colors.text.secondary,
  },
});
