import type { AxiosResponse } from 'axios';
import { isRequestError } from './failures';
import type { ApiEnvelope, RequestError } from './types';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Of a write: whether the body of a reply turns it down, where `isRefusal` does not tell. */
    isRefused?: (body: Partial<ApiEnvelope> | null) => boolean;
  }
}

/** The session, the service as a whole and a time-out on the way have other statuses. */
const refusing = new Set([400, 403, 404, 409, 410, 412, 422]);

/**
 * The answer to a request that was sent again after a time-out. The first one may have been carried out, and
 * the second one be refused just because of that: a refused write stays a time-out, since nobody knows.
 */
export async function doubtRefusal(
  repeated: Promise<AxiosResponse>,
  timeout: RequestError,
): Promise<AxiosResponse> {
  const isRefused = timeout.config?.isRefused;
  if (!isRefused) return repeated;
  let response: AxiosResponse;
  try {
    response = await repeated;
  } catch (error) {
    const status = isRequestError(error) ? error.response?.status : undefined;
    throw status !== undefined && refusing.has(status) ? timeout : error;
  }
  if (isRefused(response.data)) throw timeout;
  return response;
}
