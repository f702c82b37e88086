export { buildUri, combineUri, type ServiceKey } from './buildUri';
export { demand } from './checkReply';
export { encode } from './encode';
export { FetchClient } from './FetchClient';
export { isRequestError } from './isRequestError';
export { isMaintenanceTold } from './maintenance';
export { isRefusal, Refusal, unlessGone } from './Refusal';
export { service } from './service';
export type { ApiEnvelope, ApiErrorBody, RequestError } from './types';
