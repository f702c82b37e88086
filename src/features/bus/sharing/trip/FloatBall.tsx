import { useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  PanResponder,
  type PanResponderGestureState,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type GlyphName, Icon } from '@/components/Icon';
import { colors } from '@/components/tokens';
import { useHeld, useStableCallback } from '@/core/hooks';
import { useTranslate } from '@/i18n';

interface FloatBallProps {
  iconName: GlyphName;
  iconColor?: string;
  iconSize?: number;
  /** Without it the ball has no place of its own: it shows where `containerStyle` puts it. */
  isDraggable?: boolean;
  btnWidth?: number;
  btnHeight?: number;
  iconStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  onPress?: () => void;
}

type Move = Pick<PanResponderGestureState, 'dx' | 'dy'>;

/** A finger is never quite still. */
const TREMBLE = 5;
const within = (value: number, limit: number) => Math.max(0, Math.min(value, limit));

/** A button above all screens that rests at one side and can be dragged out of the way. */
export function FloatBall({
  iconName,
  iconColor = colors.icon.inverse,
  iconSize = 40,
  isDraggable = true,
  btnWidth = 60,
  btnHeight = 50,
  iconStyle,
  containerStyle,
  iconContainerStyle,
  accessibilityLabel,
  onPress,
}: FloatBallProps) {
  const translate = useTranslate();
  const { width, height } = useWindowDimensions();
  const usableHeight = height - useSafeAreaInsets().bottom;
  const [rest, setRest] = useHeld(true, `${usableHeight} ${btnWidth} ${btnHeight}`, () => ({
    isRight: false,
    top: (usableHeight - btnWidth) / 2,
  }));
  const [dragged, setDragged] = useState<{ left: number; top: number }>();

  const follow = ({ dx, dy }: Move) => ({
    left: within((rest.isRight ? width - btnWidth : 0) + dx, width - btnWidth),
    top: within(rest.top + dy, usableHeight - btnHeight),
  });
  // In a browser the end of a drag is a click as well.
  const wasDragged = useRef(false);
  const drag = useStableCallback((move: Move) => {
    wasDragged.current = true;
    setDragged(follow(move));
  });
  const begin = useStableCallback(() => {
    wasDragged.current = false;
  });
  const drop = useStableCallback((move: Move) => {
    const { left, top } = follow(move);
    setDragged(undefined);
    setRest({ isRight: left + btnWidth / 2 > width / 2, top });
  });
  const [responder] = useState(() => {
    const end = (_: GestureResponderEvent, move: Move) => drop(move);
    return PanResponder.create({
      onStartShouldSetPanResponderCapture() {
        begin();
        return false;
      },
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        Math.abs(dx) > TREMBLE || Math.abs(dy) > TREMBLE,
      onPanResponderGrant: (_, move) => drag(move),
      onPanResponderMove: (_, move) => drag(move),
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
    });
  });

  const corners = btnHeight / 2;
  const side = rest.isRight
    ? { right: 0, borderTopLeftRadius: corners, borderBottomLeftRadius: corners }
    : { left: 0, borderTopRightRadius: corners, borderBottomRightRadius: corners };
  const atRest = { ...side, top: rest.top, width: btnWidth, height: btnHeight };
  const place = dragged ? [styles.dragged, dragged] : atRest;
  return (
    <View
      {...(isDraggable && responder.panHandlers)}
      style={[styles.ball, isDraggable ? place : styles.hidden, containerStyle]}
      testID="FloatBall"
    >
      <Pressable
        accessibilityLabel={translate(accessibilityLabel)}
        accessibilityRole="button"
        onPress={() => {
          if (!wasDragged.current) onPress?.();
        }}
        style={({ pressed }) => [styles.button, iconContainerStyle, pressed && styles.pressed]}
      >
        <Icon color={iconColor} name={iconName} size={iconSize} style={iconStyle} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  ball: { position: 'absolute', zIndex: 999, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  hidden: { display: 'none' },
  dragged: { width: 56, height: 56, borderRadius: 8, backgroundColor: 'rgba(18, 91, 153, 0.7)' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
