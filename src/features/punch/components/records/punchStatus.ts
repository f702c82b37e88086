import { createContext } from 'react';
import { PunchEntryMode } from '@/common/constant';
import { i18nKeys } from '@/i18n';

/** Which kids the records show. */
export const PunchStatus = [
  { label: i18nKeys.QK_ALL, value: PunchEntryMode.All, key: 'all' },
  { label: i18nKeys.PUNCH_UN_GO_SCHOOL, value: PunchEntryMode.UnGoSchool, key: 'item1' },
  { label: i18nKeys.PUNCH_UN_LEAVE_SCHOOL, value: PunchEntryMode.UnLeaveSchool, key: 'item2' },
] as const;
export type PunchStatusItem = (typeof PunchStatus)[number];

/** Chosen in the header of the screen, applied by the records. */
export const PunchStatusFilterContext = createContext<PunchStatusItem>(PunchStatus[0]);
