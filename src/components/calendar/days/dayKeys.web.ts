import { type RefObject, useEffect } from 'react';
import { flushSync } from 'react-dom';
import { useStableCallback } from '@/core/hooks';
import { isInSight } from '@/platform/browser/takeFocus';

const steps: Partial<Record<string, number>> = {
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: -7,
  ArrowDown: 7,
};

/** Makes the cell of a day one of those between which the arrows lead. */
export const asDay = (day: Date) => ({ dataSet: { day: day.getTime() }, tabIndex: -1 }) as const;

/** Lets the row with the focus lie above the next one, whose days are higher than their place. */
export const dayRow = { dataSet: { days: '' } };

function listDays(calendar: unknown) {
  if (!(calendar instanceof HTMLElement)) return [];
  return [...calendar.querySelectorAll<HTMLElement>('[data-day]')].filter(isInSight);
}

/**
 * Makes the page on show a single stop of the tab key, and lets the arrows lead from day to day, also to
 * those of the next page. The cells know nothing of it, since a year of them has to be swiped smoothly.
 */
export function useDayKeys(calendar: RefObject<unknown>, showPageOf: (day: Date) => void) {
  const turn = useStableCallback(showPageOf);

  useEffect(() => {
    function setStop() {
      const days = listDays(calendar.current);
      const stop =
        days.find((day) => day === document.activeElement) ??
        days.find((day) => day.getAttribute('aria-pressed') === 'true') ??
        days[0];
      for (const day of days) day.tabIndex = day === stop ? 0 : -1;
    }

    function walk(event: KeyboardEvent, step: number) {
      const focused = listDays(calendar.current).find((day) => day === document.activeElement);
      if (!focused) return;
      event.preventDefault();
      const next = new Date(Number(focused.dataset['day']));
      next.setDate(next.getDate() + step);
      flushSync(() => turn(next));
      const time = String(next.getTime());
      listDays(calendar.current)
        .find((day) => day.dataset['day'] === time)
        ?.focus();
    }

    function onKeyDown(event: KeyboardEvent) {
      const step = steps[event.key];
      if (event.key === 'Tab') setStop();
      // With another key they are the browser's own, such as the way back.
      else if (step && !event.altKey && !event.ctrlKey && !event.metaKey) walk(event, step);
    }
    window.addEventListener('keydown', onKeyDown, true);
    return () => window.removeEventListener('keydown', onKeyDown, true);
  }, [calendar, turn]);
}
