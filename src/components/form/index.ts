export { useAskBeforeLeaving } from './useAskBeforeLeaving';
export { useDraft } from './useDraft';
export { useFormValidate } from './useFormValidate';
export { useTextEditor } from './useTextEditor';
