import { useState, type PropsWithChildren } from 'react';
import {
  ActivityIndicator,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { colors } from '../browser/colors';
import { Path, Svg } from '../svg';
import { ReloadLine } from './ReloadLine';
import type { RefreshControlProps } from './types';
import { usePull } from './usePull';
import { useSummoned } from './useSummoned';

type AroundScrollView = PropsWithChildren<RefreshControlProps & { style?: StyleProp<ViewStyle> }>;

/**
 * A scroll view draws itself inside its refresh control. A finger pulls it down; a mouse wheel turned
 * beyond the start and the tab key bring up a button instead, which otherwise covers nothing.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  label = '更新',
  style,
  children,
}: AroundScrollView) {
  const [area, setArea] = useState<HTMLElement | null>(null);
  const [isFocused, setIsFocused] = useState(false);
  const isSummoned = useSummoned(area);
  const refresh = () => {
    if (!refreshing) onRefresh?.();
  };
  const pull = usePull(area, refresh);

  return (
    <View
      ref={(view) => setArea(view instanceof HTMLElement ? view : null)}
      style={[style, styles.area]}
    >
      {refreshing && <ReloadLine label={label} />}
      {pull > 0 && (
        <View style={[styles.badge, { top: pull - 36, opacity: pull / 56 }]}>
          <ActivityIndicator
            size={20}
            color={colors.main}
            animating={false}
            hidesWhenStopped={false}
          />
        </View>
      )}
      {/* Stays, so that it keeps the focus. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={refresh}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[
          styles.badge,
          (refreshing || pull > 0 || (!isSummoned && !isFocused)) && styles.unseen,
        ]}
      >
        <Svg width={18} height={18} viewBox="0 0 24 24">
          <Path
            fill={colors.main}
            d="M17.65 6.35A8 8 0 1 0 19.73 14h-2.08A6 6 0 1 1 12 6c1.66 0 3.14.69 4.22 1.78L13 11h7V4z"
          />
        </Svg>
      </Pressable>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'relative', overflow: 'hidden' },
  badge: {
    position: 'absolute',
    top: 12,
    left: '50%',
    zIndex: 11,
    width: 36,
    height: 36,
    marginLeft: -18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: colors.surface,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
