export { buildUri, combineUri, type ServiceKey } from './buildUri';
export { demand } from './checkReply';
export { encode } from './encode';
export { FetchClient } from './FetchClient';
export { isMaintenanceTold } from './isMaintenanceTold';
export { isRequestError } from './isRequestError';
export { isRefusal, Refusal, unlessGone } from './Refusal';
export { service } from './service';
export type { ApiEnvelope, ApiErrorBody, RequestError } from './types';
