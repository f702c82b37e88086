/** Stacking order of what must lie above content drawn after it. */
export const Z_INDEX = { calendarWeek: 99 } as const;
