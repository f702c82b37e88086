import { isRequestError } from '@/core/http';
import { i18nKeys } from '@/i18n/i18nKeys';
import { parseErrorMessage } from './parseErrorMessage';
import { toReadable } from './toReadable';

/** What stands in place of data that could not be loaded. */
export function describeFailure(error: unknown): string {
  const isMaintenance = isRequestError(error) && error.response?.status === 503;
  const fallback = isMaintenance ? i18nKeys.QK_SERVICE_UNAVAILABLE_CONTENT : undefined;
  return toReadable(parseErrorMessage(error, {}, fallback), fallback);
}
