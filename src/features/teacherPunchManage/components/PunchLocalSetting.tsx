import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GoBackHandle } from '@/components/goBack';
import { teacherPunchSettingSlice, useDispatch } from '@/core/store';
import {
  mergeStyleSheet,
  PunchLockModal,
  RoundButton,
  useResponsiveStyles,
} from '@/features/punch';
import { useTeacherPunchLocalSetting, useTeacherPunchSound } from '@/features/teacherPunch';
import { i18nKeys } from '@/i18n';
import { useOpenTabs } from './useOpenTabs';

export interface PunchLocalSettingHandle {
  /** Leads to the tabs; a locked station stays, and asks who wants to leave it. */
  handleGoBackPress: (event?: Pick<GoBackHandle, 'preventDefault'>) => void;
}

interface Unlocking {
  isShown: boolean;
  purpose: 'unlock' | 'goBack';
  /** Each showing of the dialog starts anew. */
  count: number;
}

const closed: Unlocking = { isShown: false, purpose: 'unlock', count: 0 };

/** Switches the sounds of the station, and locks the device to it. */
export function PunchLocalSetting({ ref }: { ref?: Ref<PunchLocalSettingHandle> }) {
  const { mute, lock } = useTeacherPunchLocalSetting();
  const dispatch = useDispatch();
  const { areTabsBelow, openTabs } = useOpenTabs();
  const playSound = useTeacherPunchSound();
  const styles = useResponsiveStyles({ normal, large });
  const [unlocking, setUnlocking] = useState(closed);

  const set = (setting: { mute?: boolean; lock?: boolean }) =>
    dispatch(teacherPunchSettingSlice.actions.set(setting));
  const ask = (purpose: Unlocking['purpose']) =>
    setUnlocking(({ count }) => ({ isShown: true, purpose, count: count + 1 }));
  const hide = () => setUnlocking((shown) => ({ ...shown, isShown: false }));

  useImperativeHandle(ref, () => ({
    handleGoBackPress(event) {
      if (!lock && event && areTabsBelow()) return;
      event?.preventDefault();
      if (lock) ask('goBack');
      else openTabs();
    },
  }));

  function pressLock() {
    playSound();
    if (lock) ask('unlock');
    else set({ lock: true });
  }
  function unlock() {
    hide();
    set({ lock: false });
    if (unlocking.purpose === 'goBack') openTabs();
  }

  const color = lock && styles.locked;
  return (
    <View style={styles.buttons}>
      <RoundButton
        icon={mute ? 'zt-mute' : 'zt-unmute'}
        isOn={mute}
        label={i18nKeys.PUNCH_MUTE}
        onPress={() => set({ mute: !mute })}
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
  buttons: { position: 'absolute', top: 28, right: 28, gap: 14 },
  locked: { backgroundColor: '#57d0ff' },
});
const large = mergeStyleSheet([normal, { buttons: { flexDirection: 'row', top: 17, right: 24 } }]);
