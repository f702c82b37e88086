export type { ApiErrorBody } from '@/core/http';
export { describeFailure } from './describeFailure';
export { block, isBlocked, removeBlock } from './errorAlertBlock';
export { type ErrorMessageKeyMap, parseErrorMessage } from './parseErrorMessage';
export { isFailureShownSince, noteShownFailure } from './shownFailures';
export { type AlertErrorOptions, useAlertError } from './useAlertError';
export { useIsMountedRef } from './useIsMountedRef';
