import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { buildUri, type ServiceKey } from './buildUri';
import { demand } from './checkReply';
import { isRefusal, lacksAnswer, Refusal } from './failures';
import { FetchClient } from './FetchClient';
import type { ApiEnvelope } from './types';

interface Options extends AxiosRequestConfig {
  /** Not to be sent again after a time-out: the first one may have been carried out. */
  once?: boolean;
}

const toConfig = ({ once, ...config }: Options = {}): AxiosRequestConfig =>
  once ? { ...config, headers: { ...config.headers, ignoreRetry: true } } : config;

async function bodyOf<Body>(reply: Promise<AxiosResponse<Body>>): Promise<Body> {
  return (await reply).data;
}

const isRecord = (body: unknown): body is object =>
  typeof body === 'object' && body !== null && !Array.isArray(body);

/** Every other reply is a failed request, and leaves old data in their place. */
async function readBody<Body>(reply: Promise<Body | null>): Promise<Body> {
  const body = await reply;
  demand(isRecord(body));
  if (lacksAnswer(body)) throw new Refusal(body);
  return body;
}

const read = async <Data>(reply: Promise<ApiEnvelope<Data> | null>): Promise<Data> =>
  (await readBody(reply)).data;

/** Whatever answers a write and is no refusal says that it is done: "OK", true, or nothing at all. */
async function write<Data>(
  send: (options: Options) => Promise<ApiEnvelope<Data> | null>,
  { isRefused = isRefusal, ...options }: Options = {},
): Promise<Data> {
  const body = await send({ ...options, isRefused });
  if (isRefused(body)) throw new Refusal(body ?? {});
  return body?.data as Data;
}

/** A service, or the form of it that asks for no session. */
type Base = [Exclude<ServiceKey, 'anonymous'>] | ['anonymous', ServiceKey];

/**
 * The operations of one service, each by its path. They give what the reply carries, and reject with a
 * `Refusal` when an ordinary reply turns the request down; one with a status of its own has failed as it
 * is. `reply` gives the whole body as it comes, for operations that put their answer elsewhere.
 */
export function service(...[key, ...of]: Base) {
  const uri = (path: string) => buildUri(key, ...of, path);
  const reply = {
    get: <Body>(path: string, options?: Options) =>
      bodyOf(FetchClient.get<Body>(uri(path), toConfig(options))),
    post: <Body>(path: string, body?: unknown, options?: Options) =>
      bodyOf(FetchClient.post<Body>(uri(path), body, toConfig(options))),
    put: <Body>(path: string, body?: unknown, options?: Options) =>
      bodyOf(FetchClient.put<Body>(uri(path), body, toConfig(options))),
    delete: <Body>(path: string, options?: Options) =>
      bodyOf(FetchClient.delete<Body>(uri(path), toConfig(options))),
  };
  type Envelope<Data> = ApiEnvelope<Data> | null;
  return {
    reply,
    get: <Data>(path: string, options?: Options) => read(reply.get<Envelope<Data>>(path, options)),
    /** Reads whose answer is the body itself. */
    getBody: <Body>(path: string, options?: Options) =>
      readBody(reply.get<Body | null>(path, options)),
    /** Reads by POST: lists whose filter does not fit into an address. */
    search: <Data>(path: string, body: unknown, options?: Options) =>
      read(reply.post<Envelope<Data>>(path, body, options)),
    post: <Data = void>(path: string, body?: unknown, options?: Options) =>
      write((config) => reply.post<Envelope<Data>>(path, body, config), options),
    put: <Data = void>(path: string, body?: unknown, options?: Options) =>
      write((config) => reply.put<Envelope<Data>>(path, body, config), options),
    delete: <Data = void>(path: string, options?: Options) =>
      write((config) => reply.delete<Envelope<Data>>(path, config), options),
  };
}
