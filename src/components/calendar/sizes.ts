import { font, Layout } from '@/components/tokens';

/** The buttons beside a week. */
export const STEP_WIDTH = 40;

/** The line above a week, and the one above the present week. */
export const ruleHeight = { usual: 1, current: 4 };

const { isSmallDevice } = Layout;

export const monthHeaderSize = isSmallDevice
  ? { titleRow: 25, step: 36, title: undefined, weekdayRow: 20, weekday: font.size.s }
  : { titleRow: 50, step: 40, title: font.size.l, weekdayRow: 30, weekday: undefined };
