import { isAxiosError } from 'axios';
import type { ApiErrorBody, RequestError } from './types';

/** Whether a failure comes from a request. */
export const isRequestError = (error: unknown): error is RequestError =>
  isAxiosError<ApiErrorBody>(error);
