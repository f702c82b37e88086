import type { RefObject } from 'react';

/** Phones lead a keyboard from day to day by themselves: see the browser's form. */
export const useDayKeys = (_calendar: RefObject<unknown>, _showPageOf: (day: Date) => void) => {};

export const asDay = (_day: Date) => ({});

export const dayRow = {};
