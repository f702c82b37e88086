import { COLORS_SELECT_VALUE_COLOR_MAP } from '@/common/constant/colors';

/** Undefined for a name that is none of the service's colours. */
export const getEventColor = (name: string | null | undefined): string | undefined =>
  COLORS_SELECT_VALUE_COLOR_MAP[(name ?? '').replace(/^./, (first) => first.toLowerCase())];
