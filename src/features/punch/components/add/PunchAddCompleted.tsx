import { CommonActions } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PunchType } from '@/common/constant';
import { dateFormat } from '@/common/dates';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useOrientationChange } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import {
  getTodayFormatStr,
  mergeStyleSheet,
  PunchLargeFontSize,
  useResponsiveStyles,
} from '@/features/station';
import { i18nKeys, useTranslate } from '@/i18n';
import { usePunchSound } from '../../localSetting';
import type { PunchKid } from '../../types';
import { AddCard } from './AddCard';
import { directions } from './directions';
import { getKidText } from './getKidText';

interface PunchAddCompletedProps {
  relatedKids: PunchKid[];
  selectedPunchType: PunchType;
}

/** Tells the parents that they can go, and makes room for the next. */
export function PunchAddCompleted({ relatedKids, selectedPunchType }: PunchAddCompletedProps) {
  const translate = useTranslate();
  const styles = useResponsiveStyles({ normal, large });
  const [now] = useState(Date.now);
  const { height } = useOrientationChange();
  const leave = useReturnToKiosk();
  const { title, color, tint, buttonColor, textColor, picture } = directions[selectedPunchType];
  return (
    <AddCard>
      <Text style={styles.date}>{getTodayFormatStr(translate, now)}</Text>
      {relatedKids
        .filter(({ checked }) => checked)
        .map((kid) => (
          <Text key={kid.id} style={styles.name}>
            {getKidText(kid)}
          </Text>
        ))}
      <Text style={[styles.time, { color }]}>{dateFormat(now, 'HH:mm')}</Text>
      <View style={[styles.type, { backgroundColor: tint }]}>
        <Text style={[styles.typeText, { color }]}>{title}</Text>
      </View>
      <Text role="status" style={[styles.message, { color }]}>
        {i18nKeys.PUNCH_SUCCESS}
      </Text>
      <Image
        aria-hidden
        source={picture}
        style={[styles.picture, height < LOW && styles.lowPicture]}
      />
      <Button
        containerStyle={[styles.button, { backgroundColor: buttonColor }]}
        onPress={leave}
        title="OK"
        titleStyle={[styles.buttonText, { color: textColor }]}
      />
    </AddCard>
  );
}

/** Below this height the button would be out of sight. */
const LOW = 640;
const STAY = 10_000;
const GO_BACK_DELAY = 200;

/** By a press, or by itself after a while. */
function useReturnToKiosk() {
  const navigation = useNavigation();
  const playSound = usePunchSound();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function leave() {
    clearTimeout(timer.current);
    playSound();
    setTimeout(() => {
      // The header may have led back meanwhile, and one step more would close the kiosk.
      if (navigation.isFocused()) navigation.dispatch(CommonActions.goBack());
    }, GO_BACK_DELAY);
  }
  const leaveByItself = useEffectEvent(leave);
  useEffect(() => {
    timer.current = setTimeout(() => leaveByItself(), STAY);
    return () => clearTimeout(timer.current);
  }, []);
  return leave;
}

const normal = StyleSheet.create({
  date: { marginBottom: 12, color: colors.text.secondary, fontSize: font.size.l },
  name: {
    marginVertical: 2,
    fontSize: font.size.l,
    fontWeight: font.weight.bold,
    textAlign: 'center',
  },
  time: { marginTop: 8, fontSize: 48, fontWeight: font.weight.bold },
  type: { marginVertical: 8, paddingHorizontal: 24, paddingVertical: 6, borderRadius: 8 },
  typeText: { fontSize: font.size.xl, fontWeight: font.weight.bold },
  message: { marginTop: 4, fontSize: font.size.xl, fontWeight: font.weight.bold },
  picture: { width: 250, height: 200, marginVertical: 12 },
  lowPicture: { width: 175, height: 140, marginVertical: 8 },
  button: { width: 200, minHeight: 48, borderRadius: 24 },
  buttonText: { fontSize: font.size.xl },
});
const large = mergeStyleSheet([
  normal,
  {
    date: { fontSize: PunchLargeFontSize.xxl },
    name: { fontSize: PunchLargeFontSize.xxxl },
    time: { fontSize: 64 },
    typeText: { fontSize: PunchLargeFontSize.xxxl },
    message: { fontSize: PunchLargeFontSize.xxxxl },
    button: { width: 240, minHeight: 56, borderRadius: 28 },
    buttonText: { fontSize: PunchLargeFontSize.xxl },
  },
]);
