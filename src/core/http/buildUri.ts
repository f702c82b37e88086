import { serverConfig } from '@/core/config';

export const InvalidParamError = new Error('Invalid parameter.');
export const ServiceApiTypeInvalidError = new Error('Service type is invalid.');

const { getServiceUrl, getAnonymousApiUrl, parseServiceNameWithoutVersion, parseVersion } =
  serverConfig;

const serviceBaseUriMap = {
  /** Not a base itself: a second service key follows. */
  anonymous: '',
  account: getServiceUrl('account'),
  accountV2: getServiceUrl('account', 'v4'),
  teaching: getServiceUrl('teaching'),
  teachingV2: getServiceUrl('teaching', 'v4'),
  teacherV2: getServiceUrl('teacher', 'v4'),
  communication: getServiceUrl('communication'),
  communicationV2: getServiceUrl('communication', 'v4'),
  sns: getServiceUrl('sns'),
  snsV2: getServiceUrl('sns', 'v4'),
  levy: getServiceUrl('levy'),
  levyV2: getServiceUrl('levy', 'v4'),
  workerV2: getServiceUrl('worker', 'v4'),
  azure: `${getServiceUrl('communication', 'v4')}/azure`,
  businesslog: getServiceUrl('businesslog', 'v4'),
  intelligenceV2: getServiceUrl('intelligence', 'v4'),
  gateway: getServiceUrl(),
  zmsV2: getServiceUrl('zms', 'v4'),
};

export type ServiceKey = keyof typeof serviceBaseUriMap;

/** Joins a base address and path segments; a last segment that begins with "?" is the query. */
export function combineUri(base: string, ...segments: string[]): string {
  if (!base || segments.length === 0) throw InvalidParamError;
  const query = segments.at(-1)?.startsWith('?') ? segments.at(-1) : undefined;
  const path = query === undefined ? segments : segments.slice(0, -1);

  const joined = path.reduce(
    (uri, segment, index) => {
      if (segment === '' || segment === '/') throw InvalidParamError;
      const part = segment.startsWith('/') ? segment.slice(1) : segment;
      return uri + part + (index < path.length - 1 && !part.endsWith('/') ? '/' : '');
    },
    base.endsWith('/') ? base : `${base}/`,
  );
  return query === undefined ? joined : joined.replace(/\/$/, '') + query;
}

/** The address of an operation. After "anonymous" a second service key says whose anonymous form. */
export function buildUri(service: ServiceKey, ...segments: string[]): string {
  if (!Object.hasOwn(serviceBaseUriMap, service)) throw ServiceApiTypeInvalidError;
  if (service !== 'anonymous') return combineUri(serviceBaseUriMap[service], ...segments);

  const [key = '', ...path] = segments;
  const base = getAnonymousApiUrl(parseServiceNameWithoutVersion(key), parseVersion(key));
  return combineUri(base, ...path);
}
