import { AxiosError, type AxiosResponse } from 'axios';

const isWebPage = ({ data, headers }: AxiosResponse) =>
  String(headers['content-type']).includes('text/html') &&
  typeof data === 'string' &&
  data.trimStart().startsWith('<');

/** Lets nothing pass for data that is none. */
export function checkReply(response: AxiosResponse): AxiosResponse {
  const { config, data, request } = response;
  if (config.responseType) return response;
  // A network's sign-in page, for example.
  if (isWebPage(response)) {
    const { ERR_BAD_RESPONSE } = AxiosError;
    throw new AxiosError('The reply is a web page.', ERR_BAD_RESPONSE, config, request, response);
  }
  // An empty text would have every member that is asked for, as undefined; null has none.
  return data === '' ? { ...response, data: null } : response;
}

/** For what the app cannot go on without: a reply that lacks it has failed, whatever its status. */
export function demand(isThere: boolean): asserts isThere {
  if (!isThere) throw new TypeError('The reply lacks what it was asked for.');
}
