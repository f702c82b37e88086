export { isMultiDay } from './leaveTexts';
export { useGetReasonTextById } from './reasons';
