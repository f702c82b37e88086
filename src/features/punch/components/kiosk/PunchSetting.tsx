import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GoBackHandle } from '@/components/goBack';
import { useNavigation } from '@/core/navigation';
import { punchSettingSlice, useDispatch } from '@/core/store';
import { i18nKeys } from '@/i18n';
import { mergeStyleSheet, useResponsiveStyles } from '../../station/responsiveStyles';
import { RoundButton } from '../../station/RoundButton';
import { usePunchSound } from '../../station/sounds';
import { usePunchSettingSelector } from '../../usePunchSettingSelector';
import { PunchLockModal } from '../PunchLockModal';

export interface PunchSettingHandle {
  /** Keeps a locked kiosk, and asks who wants to leave it. */
  handleGoBackPress: (event: Pick<GoBackHandle, 'preventDefault'>) => void;
}

interface Unlocking {
  isShown: boolean;
  purpose: 'unlock' | 'goBack';
  /** Each showing of the dialog starts anew. */
  count: number;
}

export function PunchSetting({ ref }: { ref?: Ref<PunchSettingHandle> }) {
  const { mute, lock } = usePunchSettingSelector();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const playSound = usePunchSound();
  const styles = useResponsiveStyles({ normal, large });
  const [unlocking, setUnlocking] = useState<Unlocking>({
    isShown: false,
    purpose: 'unlock',
    count: 0,
  });

  const set = (setting: { mute?: boolean; lock?: boolean }) =>
    dispatch(punchSettingSlice.actions.set(setting));
  const ask = (purpose: Unlocking['purpose']) =>
    setUnlocking(({ count }) => ({ isShown: true, purpose, count: count + 1 }));
  const hide = () => setUnlocking((shown) => ({ ...shown, isShown: false }));

  useImperativeHandle(ref, () => ({
    handleGoBackPress({ preventDefault }) {
      if (!lock) return;
      preventDefault();
      ask('goBack');
    },
  }));

  function pressLock() {
    playSound();
    if (lock) ask('unlock');
    else set({ lock: true });
  }
  function unlock() {
    hide();
    // First of all: the screen below leads a locked device back here.
    set({ lock: false });
    if (unlocking.purpose === 'goBack') navigation.navigate('punch');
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
  buttons: { position: 'absolute', top: 20, right: 26, gap: 14 },
  locked: { backgroundColor: '#57d0ff' },
});
const large = mergeStyleSheet([normal, { buttons: { flexDirection: 'row', top: 20, right: 24 } }]);
