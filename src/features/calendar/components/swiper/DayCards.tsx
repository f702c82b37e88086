import { useFocusEffect } from '@react-navigation/native';
import {
  startTransition,
  useCallback,
  useDeferredValue,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentRef,
} from 'react';
import {
  Animated,
  Pressable,
  type ScrollViewInstance,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { snappingList, type WebStyle } from '@/components/webStyle';
import { useNavigation } from '@/core/navigation';
import { untilIdle } from '@/core/untilIdle';
import { onCloseRequest } from '@/platform/backKey';
import type { EventDayItem } from '../../eventDays';
import type { CalendarDaySlots } from '../../packDays';
import { CalendarSwiperDayWithMemo } from './CalendarSwiperDayWithMemo';
import { ScaledView, useCardScale } from './useCardScale';

/** The browser's form of `snapToInterval`, one card at a time. */
const snappingCard: WebStyle = { scrollSnapAlign: 'center', scrollSnapStop: 'always' };

export interface DayCardsProps {
  isLoading: boolean;
  calendarDatas: CalendarDaySlots[];
  swiperFirstItemIndex: number;
  windowWidth: number;
  onClose: () => void;
}

interface BackdropProps {
  onPress: () => void;
  style: ViewStyle;
}

/** What lies around the cards; a screen reader and the keyboard have the close button. */
const Backdrop = (props: BackdropProps) => (
  <Pressable accessible={false} tabIndex={-1} {...props} />
);

/** What the neighbours of a card show of themselves. */
const EDGES = 58;

export function DayCards({
  isLoading,
  calendarDatas,
  swiperFirstItemIndex,
  windowWidth,
  onClose,
}: DayCardsProps) {
  const navigation = useNavigation();
  const width = Math.ceil(windowWidth - EDGES);
  const start = width * swiperFirstItemIndex;
  const list = useRef<ScrollViewInstance>(null);
  const firstCard = useRef<ComponentRef<typeof View>>(null);
  const [near, setNear] = useState(swiperFirstItemIndex);
  // At once the day that was pressed, and a moment later what stands beside it.
  const reach = useDeferredValue(1, 0);

  useLayoutEffect(() => {
    // The keyboard goes on from here.
    firstCard.current?.focus();
    list.current?.scrollTo({ x: start, animated: false });
  }, [start]);

  useFocusEffect(useCallback(() => onCloseRequest(onClose), [onClose]));

  const scale = useCardScale({
    width,
    start,
    onScroll({ nativeEvent }) {
      const { contentOffset, layoutMeasurement } = nativeEvent;
      // Behind the detail of an event a browser's list has no size, and seems to be at its start.
      if (layoutMeasurement.width === 0) return;
      const nearest = Math.round(contentOffset.x / width);
      if (nearest !== near) startTransition(() => setNear(nearest));
    },
  });
  async function openEvent({ id }: EventDayItem) {
    await untilIdle(100);
    navigation.navigate('eventDetail', { eventId: id });
  }

  // Lets the first and the last card stand in the middle.
  const pad = <Backdrop onPress={onClose} style={{ width: (windowWidth - width) / 2 }} />;
  return (
    <View aria-modal role="dialog" style={styles.layer}>
      <Backdrop onPress={onClose} style={StyleSheet.absoluteFill} />
      <Animated.ScrollView
        contentOffset={{ x: start, y: 0 }}
        decelerationRate="normal"
        disableIntervalMomentum
        horizontal
        onScroll={scale.onScroll}
        ref={list}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        snapToInterval={width}
        style={[styles.list, snappingList]}
      >
        {pad}
        {calendarDatas.map((day, index) => {
          const style = [{ width }, snappingCard];
          if (Math.abs(index - near) > reach) return <View key={day.date} style={style} />;
          return (
            <Pressable
              key={day.date}
              accessible={false}
              // Where no finger can swipe, a press turns to the card.
              onPress={() => list.current?.scrollTo({ x: index * width })}
              ref={index === swiperFirstItemIndex ? firstCard : undefined}
              style={style}
              tabIndex={-1}
            >
              <ScaledView style={[styles.card, scale.getStyle(index)]}>
                <CalendarSwiperDayWithMemo
                  isLoading={isLoading}
                  onClose={onClose}
                  onPress={openEvent}
                  overlayItem={day}
                />
              </ScaledView>
            </Pressable>
          );
        })}
        {pad}
      </Animated.ScrollView>
    </View>
  );
}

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
