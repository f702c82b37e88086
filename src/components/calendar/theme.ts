import { Day } from './generateDay';
import type { CalendarTheme } from './types';
import { Week } from './Week';

export const classic: CalendarTheme = { Day, Week };
