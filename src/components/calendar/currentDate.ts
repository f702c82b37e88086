import type { WebProps } from '@/components/webStyle';

/** Tells the day of today to screen readers. */
export const currentDate: WebProps = { 'aria-current': 'date' };
