import { FetchClient } from './FetchClient';
import { isRequestError } from './isRequestError';

/** Whether the user is reading already why the request has failed: the service is closed. */
export const isMaintenanceTold = (error: unknown): boolean =>
  FetchClient.status.alert && isRequestError(error) && error.response?.status === 503;
