export {
  describeFailure,
  type ErrorMessageKeyMap,
  isAppOutdated,
  isCodeMissing,
  isGone,
  parseErrorMessage,
} from './errorMessages';
export {
  block,
  isBlocked,
  removeBlock,
  isFailureShownSince,
  noteShownFailure,
} from './shownErrors';
export { type AlertErrorOptions, useAlertError } from './useAlertError';
