export { useDraft } from './useDraft';
export { useFormValidate } from './useFormValidate';
