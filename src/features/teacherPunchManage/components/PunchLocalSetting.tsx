import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { GoBackHandle } from '@/components/goBack';
import { teacherPunchSettingSlice, useDispatch } from '@/core/store';
import {
  StationSwitches,
  type StationSwitchesHandle,
  useResponsiveStyles,
} from '@/features/station';
import { useTeacherPunchLocalSetting, useTeacherPunchSound } from '@/features/teacherPunch';
import { useOpenTabs } from './useOpenTabs';

export interface PunchLocalSettingHandle {
  /** Leads to the tabs; a locked station stays, and asks who wants to leave it. */
  handleGoBackPress: (event?: Pick<GoBackHandle, 'preventDefault'>) => void;
}

/** Switches the sounds of the staff's station, and locks the device to it. */
export function PunchLocalSetting({ ref }: { ref?: Ref<PunchLocalSettingHandle> }) {
  const { mute, lock } = useTeacherPunchLocalSetting();
  const dispatch = useDispatch();
  const { areTabsBelow, openTabs } = useOpenTabs();
  const playSound = useTeacherPunchSound();
  const styles = useResponsiveStyles({ normal, large });
  const switches = useRef<StationSwitchesHandle>(null);

  useImperativeHandle(ref, () => ({
    handleGoBackPress(event) {
      if (!lock && event && areTabsBelow()) return;
      event?.preventDefault();
      if (lock) switches.current?.askToLeave();
      else openTabs();
    },
  }));

  return (
    <StationSwitches
      ref={switches}
      lock={lock}
      mute={mute}
      onChange={(setting) => dispatch(teacherPunchSettingSlice.actions.set(setting))}
      onLeave={openTabs}
      playSound={playSound}
      style={styles.place}
    />
  );
}

const normal = StyleSheet.create({ place: { top: 28, right: 28 } });
const large = StyleSheet.create({ place: { top: 17, right: 24 } });
