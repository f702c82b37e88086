export { getDayRange, isMultiDay } from './leaveTexts';
export { useInvalidateLeave } from './mutations';
export { useGetReasonTextById } from './reasons';
