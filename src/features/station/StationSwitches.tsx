import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { i18nKeys } from '@/i18n';
import { PunchLockModal } from './PunchLockModal';
import { mergeStyleSheet, useResponsiveStyles } from './responsiveStyles';
import { RoundButton } from './RoundButton';

interface Switches {
  mute: boolean;
  lock: boolean;
}

export interface StationSwitchesHandle {
  /** Asks who wants to leave the locked station. */
  askToLeave: () => void;
}

interface StationSwitchesProps extends Switches {
  ref: Ref<StationSwitchesHandle>;
  onChange: (switches: Partial<Switches>) => void;
  /** Called once the station is unlocked for somebody who wants to leave it. */
  onLeave: () => void;
  /** The sound of a press, unless it is muted. */
  playSound: () => void;
  /** The place in the upper right corner. */
  style: StyleProp<ViewStyle>;
}

/** Switches the sounds of a station, and locks the device to it. */
export function StationSwitches({
  ref,
  mute,
  lock,
  onChange,
  onLeave,
  playSound,
  style,
}: StationSwitchesProps) {
  const styles = useResponsiveStyles({ normal, large });
  const [unlocking, setUnlocking] = useState({
    isShown: false,
    isLeaving: false,
    /** Each showing of the dialog starts anew. */
    count: 0,
  });

  const ask = (isLeaving: boolean) =>
    setUnlocking(({ count }) => ({ isShown: true, isLeaving, count: count + 1 }));
  const hide = () => setUnlocking((shown) => ({ ...shown, isShown: false }));
  useImperativeHandle(ref, () => ({ askToLeave: () => ask(true) }));

  function pressLock() {
    playSound();
    if (lock) ask(false);
    else onChange({ lock: true });
  }
  function unlock() {
    hide();
    // First of all: the screen below may lead a locked device back here.
    onChange({ lock: false });
    if (unlocking.isLeaving) onLeave();
  }

  const color = lock && styles.locked;
  return (
    <View style={[styles.buttons, style]}>
      <RoundButton
        icon={mute ? 'zt-mute' : 'zt-unmute'}
        isOn={mute}
        label={i18nKeys.PUNCH_MUTE}
        onPress={() => onChange({ mute: !mute })}
        style={color}
      />
      <RoundButton
        icon={lock ? 'zt-lock' : 'zt-unlock'}
        isOn={lock}
        label={i18nKeys.PUNCH_LOCK}
        onPress={pressLock}
        style={color}
      />
      <PunchLockModal
        key={unlocking.count}
        closeOverlay={hide}
        onOk={unlock}
        showModal={unlocking.isShown}
      />
    </View>
  );
}

const normal = StyleSheet.create({
  buttons: { position: 'absolute', gap: 14 },
  locked: { backgroundColor: '#57d0ff' },
});
const large = mergeStyleSheet([normal, { buttons: { flexDirection: 'row' } }]);
