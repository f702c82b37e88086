import { useFocusEffect } from '@react-navigation/native';
import {
  startTransition,
  useCallback,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentRef,
} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  type ScrollViewInstance,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useNavigation } from '@/core/navigation';
import { untilIdle } from '@/core/untilIdle';
import { onBackKey } from '@/platform/backKey';
import type { EventDayItem } from '../../eventDays';
import type { CalendarDaySlots } from '../../packDays';
import { CalendarSwiperDayWithMemo } from './CalendarSwiperDayWithMemo';

export interface DayCardsProps {
  isLoading: boolean;
  calendarDatas: CalendarDaySlots[];
  swiperFirstItemIndex: number;
  windowWidth: number;
  onClose: () => void;
}

/** What the neighbours of a card show of themselves. */
const EDGES = 58;
/** On a tablet the neighbours take the rest of the room. */
const MAX_CARD_WIDTH = 480;

export function DayCards({
  isLoading,
  calendarDatas,
  swiperFirstItemIndex,
  windowWidth,
  onClose,
}: DayCardsProps) {
  const navigation = useNavigation();
  const cardWidth = Math.min(Math.ceil(windowWidth - EDGES), MAX_CARD_WIDTH);
  const start = cardWidth * swiperFirstItemIndex;
  const list = useRef<ScrollViewInstance>(null);
  const [offset] = useState(() => new Animated.Value(start));
  const [near, setNear] = useState(swiperFirstItemIndex);
  const reach = Math.round(windowWidth / cardWidth);

  useLayoutEffect(() => list.current?.scrollTo({ x: start, animated: false }), [start]);
  useFocusEffect(
    useCallback(
      () =>
        onBackKey(() => {
          onClose();
          return true;
        }),
      [onClose],
    ),
  );

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const nearest = Math.round(nativeEvent.contentOffset.x / cardWidth);
    if (nearest !== near) startTransition(() => setNear(nearest));
  };
  async function openEvent({ id }: EventDayItem) {
    await untilIdle(100);
    navigation.navigate('eventDetail', { eventId: id });
  }

  const pad = (
    <CalendarSwiperStartAndEndPadComponent
      onPress={onClose}
      width={(windowWidth - cardWidth) / 2}
    />
  );
  return (
    <View aria-modal role="dialog" style={styles.layer}>
      <Backdrop onPress={onClose} style={StyleSheet.absoluteFill} />
      <Animated.ScrollView
        contentOffset={{ x: start, y: 0 }}
        decelerationRate="normal"
        disableIntervalMomentum
        horizontal
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          listener: onScroll,
          useNativeDriver: true,
        })}
        ref={list}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        snapToInterval={cardWidth}
        style={[styles.list, snappingList]}
      >
        {pad}
        {calendarDatas.map((day, index) => (
          <Pressable
            key={day.date}
            accessible={false}
            // Where no finger can swipe, a press turns to the card.
            onPress={() => list.current?.scrollTo({ x: index * cardWidth })}
            ref={index === swiperFirstItemIndex ? focus : undefined}
            style={[{ width: cardWidth }, snappingCard]}
            tabIndex={-1}
          >
            {Math.abs(index - near) <= reach && (
              <Animated.View style={[styles.card, getScale(offset, index, cardWidth)]}>
                <CalendarSwiperDayWithMemo
                  isLoading={isLoading}
                  onClose={onClose}
                  onPress={openEvent}
                  overlayItem={day}
                />
              </Animated.View>
            )}
          </Pressable>
        ))}
        {pad}
      </Animated.ScrollView>
    </View>
  );
}

interface BackdropProps {
  onPress: () => void;
  style: ViewStyle;
}

const Backdrop = (props: BackdropProps) => (
  <Pressable accessible={false} tabIndex={-1} {...props} />
);

/** Lets the first and the last card stand in the middle. */
export const CalendarSwiperStartAndEndPadComponent = ({
  width,
  onPress,
}: Pick<BackdropProps, 'onPress'> & { width: number }) => (
  <Backdrop onPress={onPress} style={{ width }} />
);

/** The keyboard goes on from the day that was opened. */
const focus = (card: ComponentRef<typeof View> | null) => card?.focus();

/** The cards beside the middle are a little smaller. */
function getScale(offset: Animated.Value, index: number, width: number) {
  const scale = offset.interpolate({
    inputRange: [width * (index - 1), width * index, width * (index + 1)],
    outputRange: [0.95, 1, 0.95],
    extrapolate: 'clamp',
  });
  return { transform: [{ scale }] };
}

type WebStyle = ViewStyle & Record<string, string>;
/**
 * The browser's form of `snapToInterval`, one card at a time. A swipe beyond the first card would go back
 * in its history.
 */
const snappingList: WebStyle = {
  scrollSnapType: 'x mandatory',
  overscrollBehaviorX: 'contain',
};
const snappingCard: WebStyle = { scrollSnapAlign: 'center', scrollSnapStop: 'always' };

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  list: { flexGrow: 0, width: '100%', height: '70%' },
  card: { flex: 1 },
});
