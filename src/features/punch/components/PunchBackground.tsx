import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { punchSettingSlice, useDispatch } from '@/core/store';
import { mergeStyleSheet, RoundButton, useResponsiveStyles } from '@/features/station';
import { i18nKeys } from '@/i18n';
import { usePunchSettingSelector } from '../localSetting';
import { themes } from './themes';

interface PunchBackgroundProps {
  showThemeSwitch?: boolean;
  onSwitchPress?: () => void;
  children?: ReactNode;
}

/** The season in which a station stands. */
export function PunchBackground({
  showThemeSwitch = false,
  onSwitchPress,
  children,
}: PunchBackgroundProps) {
  const dispatch = useDispatch();
  const { imgIndex } = usePunchSettingSelector();
  const styles = useResponsiveStyles({ normal, large });
  const theme = themes[imgIndex];

  function switchTheme() {
    dispatch(punchSettingSlice.actions.set({ imgIndex: (imgIndex + 1) % themes.length }));
    onSwitchPress?.();
  }
  return (
    <View style={styles.fill}>
      <Image aria-hidden contentFit="cover" source={theme?.background} style={styles.background} />
      <Image
        aria-hidden
        contentFit="cover"
        contentPosition="bottom"
        source={theme?.ground}
        style={styles.ground}
      />
      <View style={styles.fill}>{children}</View>
      {showThemeSwitch && (
        <RoundButton
          icon="zt-theme"
          label={i18nKeys.PUNCH_THEME}
          onPress={switchTheme}
          style={styles.themeSwitch}
        />
      )}
    </View>
  );
}

const normal = StyleSheet.create({
  fill: { flex: 1 },
  background: StyleSheet.absoluteFill,
  ground: { position: 'absolute', bottom: 0, width: '100%', height: 150 },
  themeSwitch: { position: 'absolute', top: 42, right: 45 },
});
const large = mergeStyleSheet([normal, { ground: { height: 300 } }]);
