import { useOrientationChange } from '@/core/hooks';
import { type DayCardsProps, DayCards } from './DayCards';

interface CalendarSwiperProps extends Omit<DayCardsProps, 'windowWidth' | 'onClose'> {
  showSwiperModal: boolean;
  setShowSwiperModal: (isShown: boolean) => void;
}

/** The days of the month as cards, over the calendar. */
export function CalendarSwiper({
  showSwiperModal,
  setShowSwiperModal,
  ...props
}: CalendarSwiperProps) {
  const { width } = useOrientationChange();
  if (!showSwiperModal) return null;
  // After a rotation the cards begin anew with their new width.
  return (
    <DayCards
      key={width}
      {...props}
      onClose={() => setShowSwiperModal(false)}
      windowWidth={width}
    />
  );
}
