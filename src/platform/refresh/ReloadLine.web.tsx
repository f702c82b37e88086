import { StyleSheet, View, type ViewStyle } from 'react-native';
import { LINE_COLOR, lineStyle } from './lineStyle';
import type { ReloadLineProps } from './types';

/** The browser moves it by itself, without work for the page; where less motion is wanted, it stands still. */
export const ReloadLine = ({ label }: ReloadLineProps) => (
  <View accessibilityLabel={label} role="status" style={styles.line}>
    <View style={styles.light} />
  </View>
);

type WebStyle = ViewStyle & Record<string, unknown>;

const line: WebStyle = {
  ...lineStyle,
  overflow: 'hidden',
  backgroundColor: `${LINE_COLOR}33`,
  // What is there in a moment does not flash.
  animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDelay: '0.3s',
  animationDuration: '0.3s',
  animationFillMode: 'both',
};
const light: WebStyle = {
  height: '100%',
  backgroundColor: LINE_COLOR,
  animationKeyframes: {
    from: { transform: 'translateX(-70%) scaleX(0.4)' },
    to: { transform: 'translateX(70%) scaleX(0.4)' },
  },
  animationDuration: '1.6s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
};
const styles = StyleSheet.create({ line, light });
