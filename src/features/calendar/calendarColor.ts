/** What holidays and events look like in every calendar. */
export const CALENDAR_COLOR = {
  holiday: { back: '#fff', fore: '#F16856' },
  event: { back: '#D0EAFF', fore: '#155C94' },
} as const;
