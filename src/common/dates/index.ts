export { isInvalidDate, type DateLike } from './dateLike';
export { dateFormat, getDateStr, getDateStrForUI } from './format';
