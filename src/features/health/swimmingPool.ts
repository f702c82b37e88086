import { SwimmingPoolOpenOption } from '@/common/constant';
import { dateFormat } from '@/common/dates';
import type { HealthSetting } from './types';

/** Whether the day lies in the season, both of whose ends count. */
export function isSwimmingPoolOpen(setting: HealthSetting, day: Date): boolean {
  const { swimmingPoolOpenOption: option } = setting;
  if (option !== SwimmingPoolOpenOption.OpenInRange) {
    return option === SwimmingPoolOpenOption.OpenForever;
  }
  const { swimmingPoolOpenDate: first, swimmingPoolCloseDate: last } = setting;
  if (!first || !last) return false;
  const date = dateFormat(day, 'MM/dd');
  return date >= first && date <= last;
}
