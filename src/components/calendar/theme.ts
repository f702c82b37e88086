import { Day } from './days/generateDay';
import type { CalendarTheme } from './types';
import { Week } from './weeks/Week';

export const classic: CalendarTheme = { Day, Week };
