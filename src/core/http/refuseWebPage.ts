import { AxiosError, type AxiosResponse } from 'axios';

/** A network's sign-in page, for example, must not pass for data. */
export function refuseWebPage(response: AxiosResponse): AxiosResponse {
  const { config, headers, request } = response;
  if (config.responseType || !String(headers['content-type']).includes('text/html')) {
    return response;
  }
  throw new AxiosError(
    'The reply is a web page.',
    AxiosError.ERR_BAD_RESPONSE,
    config,
    request,
    response,
  );
}
