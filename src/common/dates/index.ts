export * from './ages';
export * from './arithmetic';
export * from './calendar';
export { isInvalidDate, type DateLike } from './dateLike';
export * from './durations';
export * from './eras';
export * from './format';
export * from './timeOfDay';
