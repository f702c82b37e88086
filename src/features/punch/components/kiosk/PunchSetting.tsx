import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { GoBackHandle } from '@/components/goBack';
import { useNavigation } from '@/core/navigation';
import { punchSettingSlice, useDispatch } from '@/core/store';
import {
  StationSwitches,
  type StationSwitchesHandle,
  useResponsiveStyles,
} from '@/features/station';
import { usePunchSettingSelector, usePunchSound } from '../../localSetting';

export interface PunchSettingHandle {
  /** Keeps a locked kiosk, and asks who wants to leave it. */
  handleGoBackPress: (event: Pick<GoBackHandle, 'preventDefault'>) => void;
}

/** Switches the sounds of the kids' kiosk, and locks the device to it. */
export function PunchSetting({ ref }: { ref?: Ref<PunchSettingHandle> }) {
  const { mute, lock } = usePunchSettingSelector();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const playSound = usePunchSound();
  const styles = useResponsiveStyles({ normal, large });
  const switches = useRef<StationSwitchesHandle>(null);

  useImperativeHandle(ref, () => ({
    handleGoBackPress({ preventDefault }) {
      if (!lock) return;
      preventDefault();
      switches.current?.askToLeave();
    },
  }));

  return (
    <StationSwitches
      ref={switches}
      lock={lock}
      mute={mute}
      onChange={(setting) => dispatch(punchSettingSlice.actions.set(setting))}
      onLeave={() => navigation.navigate('punch')}
      playSound={playSound}
      style={styles.place}
    />
  );
}

const normal = StyleSheet.create({ place: { top: 24, right: 28 } });
const large = StyleSheet.create({ place: { top: 32, right: 32 } });
