import { customLeftPad } from '@/common/text';
import { i18nKeys } from '@/i18n';
import type { DaycareListCondition } from '../types';

/** How far a record is. */
export const DAYCARE_STATE_COLOR_MAP = {
  done: { color: '#40CEFF', text: i18nKeys.DAYCARE_STATE_DONE },
  doing: { color: '#FFCE00', text: i18nKeys.DAYCARE_STATE_DOING },
  none: { color: '#FF7171', text: i18nKeys.DAYCARE_STATE_NONE },
};

const buildFilterItem = (value: DaycareListCondition['daycareState'], label: string) => ({
  key: value,
  value,
  label,
});

export const DAYCARE_STATE_FILTER_ITEMS = [
  buildFilterItem('all', i18nKeys.DAYCARE_STATE_ALL),
  buildFilterItem('done', DAYCARE_STATE_COLOR_MAP.done.text),
  buildFilterItem('doing', DAYCARE_STATE_COLOR_MAP.doing.text),
  buildFilterItem('none', DAYCARE_STATE_COLOR_MAP.none.text),
];

function getState(state?: number | null) {
  if (state === 1) return DAYCARE_STATE_COLOR_MAP.done;
  return state === 0 ? DAYCARE_STATE_COLOR_MAP.doing : DAYCARE_STATE_COLOR_MAP.none;
}

export const getDaycareStateText = (state?: number | null) => getState(state).text;
export const getDaycareStateColor = (state?: number | null) => getState(state).color;

/** The kid's number in the class, in parentheses where the class stands before it. */
export function getKidClassCode(isSelectedAllClass: boolean, code?: number | string | null) {
  const text = customLeftPad(code, 2);
  return text && isSelectedAllClass ? `(${text})` : text;
}

interface KidNames {
  kidName: string;
  nickName?: string | null;
  className?: string | null;
}

export const combineClassNameAndKidName = ({ kidName, nickName, className }: KidNames) =>
  `${nickName || kidName}${className ? `(${className})` : ''}`;
