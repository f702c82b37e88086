export { buildUri, combineUri, type ServiceKey } from './buildUri';
export { encode } from './encode';
export { FetchClient } from './FetchClient';
export { isRequestError } from './isRequestError';
export type { ApiEnvelope, ApiErrorBody, RequestError } from './types';
