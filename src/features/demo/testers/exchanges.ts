import type { AxiosResponse, InternalAxiosRequestConfig } from 'axios';
import { isRequestError } from '@/core/http';

const MASK = '******';
const isSecret = (header: string) => /^(authorization|x-zr-context)$/i.test(header);

const toText = (record: object) => JSON.stringify(record, null, 2);

/** Made of chosen members: the others hold the session's secrets once more. */
const showRequest = ({ method, url, timeout, headers }: InternalAxiosRequestConfig) => ({
  method,
  url,
  timeout,
  headers: Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name, isSecret(name) ? MASK : value]),
  ),
});

export const showReply = ({ status, headers, data, config }: AxiosResponse<unknown>) =>
  toText({ status, data, headers: { ...headers }, request: showRequest(config) });

export function showError(error: unknown): string {
  if (!isRequestError(error)) return toText({ message: String(error) });
  const { message, code, response, config } = error;
  return toText({
    message,
    code,
    status: response?.status,
    data: response?.data,
    request: config && showRequest(config),
  });
}
