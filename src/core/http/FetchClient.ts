import axios, { AxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';
import {
  appName,
  fullVersion,
  getPhoneManufacturer,
  isAndroid,
  isIos,
  osDisplayName,
  osName,
  osVersion,
  phoneModel,
} from '@/core/appInfo';
import { type AuthState, isRestoring, noRetrySlice, store } from '@/core/store';
import { crashReports } from '@/platform/crashReports';
import { checkReply } from './checkReply';
import { isRequestError } from './failures';
import { alertMaintenance, maintenance } from './maintenance';
import { doubtRefusal } from './repeatedWrite';
import type { RequestError } from './types';

const TIMEOUT = 15_000;
const RETRY_WINDOW = 60_000;
const RETRIES_PER_WINDOW = 3;
const RETRY_PAUSE = 600_000;

declare module 'axios' {
  interface AxiosRequestConfig {
    /** By the clock of `performance`. */
    sentAt?: number;
  }
}

type SignOut = () => void;

// An instance of its own: the session must not travel to blob storage and other hosts.
const client = axios.create({
  timeout: TIMEOUT,
  // Tells a request that timed out from one that was aborted.
  transitional: { ...axios.defaults.transitional, clarifyTimeoutError: true },
  // The service knows us by the token. Looking for a cookie would hold back each request.
  withXSRFToken: false,
});

/** The one way to the service. */
export class FetchClient {
  /** Whether a maintenance alert shows. */
  static status = maintenance;
  /** The current retry window: its end and the retries made in it. */
  static retry: { expired?: number; count: number } = { count: 0 };
  static auth?: AuthState;
  static fcmToken?: string;
  static #signOut?: SignOut;

  /** To be called before the first screen. Signing out comes from outside: it sends a request itself. */
  static initialize(signOut: SignOut) {
    if (FetchClient.#signOut) return;
    FetchClient.#signOut = signOut;
    FetchClient.init();
    FetchClient.subscribeStore();
    FetchClient.addInterceptor();
  }

  static get<T>(url: string, config?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return client.get<T>(url, config);
  }

  static put<T>(
    url: string,
    data?: unknown,
    config?: AxiosRequestConfig,
  ): Promise<AxiosResponse<T>> {
    return client.put<T>(url, data, config);
  }

  static post<T>(
    url: string,
    data?: unknown,
    config?: AxiosRequestConfig,
  ): Promise<AxiosResponse<T>> {
    return client.post<T>(url, data, config);
  }

  static delete<T>(url: string, config?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return client.delete<T>(url, config);
  }

  static init() {
    const [version] = fullVersion.split('-');
    client.defaults.headers.common['x-zr-client'] = JSON.stringify({
      name: 'zt',
      platform: osName,
      version,
    });
    FetchClient.setUserAgentHeader();
  }

  static setUserAgentHeader(suffix?: string) {
    // A browser names itself and lets no page change that.
    if (!isIos && !isAndroid) return;
    const app = `${appName}/${fullVersion}`;
    const system = `${osDisplayName}/${osVersion}`;
    const phone = `${getPhoneManufacturer()}/${phoneModel}`;
    client.defaults.headers.common['User-Agent'] =
      `${app} ${system} ${phone}${suffix ? ` (${suffix})` : ''}`;
  }

  /** Keeps the headers in step with the session, within the very dispatch that changes it. */
  static subscribeStore() {
    const follow = () => {
      const { auth, fcmToken } = store.getState();
      if (auth !== FetchClient.auth) {
        const { common } = client.defaults.headers;
        if (auth.token) common.Authorization = `Bearer ${auth.token}`;
        else delete common.Authorization;
        if (auth.xZrContext) common['x-zr-context'] = auth.xZrContext;
        else delete common['x-zr-context'];
      }
      if (fcmToken !== FetchClient.fcmToken) {
        FetchClient.setUserAgentHeader(fcmToken.slice(0, 10));
      }
      FetchClient.auth = auth;
      FetchClient.fcmToken = fcmToken;
    };
    follow();
    store.subscribe(follow);
  }

  static addInterceptor() {
    client.interceptors.request.use((config) => ({ ...config, sentAt: performance.now() }), null, {
      synchronous: true,
    });
    client.interceptors.response.use(checkReply, FetchClient.respErrorHandle);
  }

  static respErrorHandle(error: unknown): Promise<AxiosResponse> {
    crashReports.log(`api error: ${String(error)}`);
    if (!isRequestError(error)) return Promise.reject(error);
    // The JSON form that it comes with holds the access token and what was typed.
    const { message, code, status } = error;
    error.toJSON = () => ({ message, code, status });
    return error.response
      ? FetchClient.respServerErrorHandle(error)
      : FetchClient.respClientErrorHandle(error);
  }

  /** Sends a request that timed out once more, within the budget. */
  static async respClientErrorHandle(error: RequestError): Promise<AxiosResponse> {
    const { config } = error;
    if (!config || !isTimeout(error)) throw error;
    // The code under which the rest of the app knows a time-out.
    error.code = AxiosError.ECONNABORTED;

    const { url = '', headers } = config;
    const isRetried = /[?&]_cr\d=/.test(url);
    // Headers come back as texts, also those given as true.
    const isRetryUnwanted = String(headers.get('ignoreRetry')) === 'true';
    if (isRetried || isRetryUnwanted || !takeRetry()) throw error;

    const mark = `_cr1=${Math.random().toString(36).slice(2, 9)}`;
    const repeated = { ...config, url: `${url}${url.includes('?') ? '&' : '?'}${mark}` };
    return doubtRefusal(client.request(repeated), error);
  }

  static respServerErrorHandle(error: RequestError): Promise<AxiosResponse> {
    const status = error.response?.status;
    if (status === 401 && concernsSession(error)) FetchClient.#signOut?.();
    if (status === 503) alertMaintenance(error);
    return Promise.reject(error);
  }
}

/** React Native tells a time-out on Android as a missing network. */
function isTimeout({ code, config }: RequestError): boolean {
  if (!isAndroid || code !== AxiosError.ERR_NETWORK) return code === AxiosError.ETIMEDOUT;
  const { timeout = 0, sentAt = Infinity } = config ?? {};
  return timeout > 0 && performance.now() - sentAt >= timeout;
}

function takeRetry(): boolean {
  const now = Date.now();
  const { retry } = FetchClient;
  if (store.getState().noRetry > now) return false;
  store.dispatch(noRetrySlice.actions.clear());

  if (!retry.expired || retry.expired < now) {
    retry.expired = now + RETRY_WINDOW;
    retry.count = 0;
  }
  retry.count += 1;
  if (retry.count <= RETRIES_PER_WINDOW) return true;
  store.dispatch(noRetrySlice.actions.setRetry(now + RETRY_PAUSE));
  return false;
}

/**
 * A slow request of a former session, or one sent before the session was restored, says nothing
 * about the account that is signed in by now.
 */
function concernsSession({ config }: RequestError): boolean {
  const { token } = store.getState().auth;
  if (!token) return !isRestoring();
  return config?.headers.get('Authorization') === `Bearer ${token}`;
}
