import { isRequestError } from '@/core/http';
import { parseErrorMessage } from './parseErrorMessage';

/** What stands in place of data that could not be loaded. */
export function describeFailure(error: unknown): string {
  const isMaintenance = isRequestError(error) && error.response?.status === 503;
  return parseErrorMessage(error, {}, isMaintenance ? 'QK_SERVICE_UNAVAILABLE_CONTENT' : undefined);
}
