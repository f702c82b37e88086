import { Functionality } from '@/common/constant';
import type { RouteName } from '@/core/navigation';
import type { RelatedItemInfo } from './types';

const kidPage = { routeName: 'kidDetail', permission: Functionality['園児情報_閲覧'] } as const;
const recordPage = {
  routeName: 'recordDetail',
  permission: Functionality['保育日誌_閲覧'],
} as const;

/** The screen that shows each kind of record, and what a teacher must be allowed to do to open it. */
export const relatedItemRouteMap = {
  'kid-Detail': kidPage,
  'kidClub-Detail': kidPage,
  'kidUnprepare-Detail': kidPage,
  'kidGraduation-Detail': kidPage,
  'leave-detail': { routeName: 'leaveUpsert', permission: Functionality['欠席連絡'] },
  'comment-detail': { routeName: 'commentDetail', permission: Functionality['メッセージ'] },
  'noticeList-detail': {
    routeName: 'noticeDetail',
    permission: Functionality['園のお知らせ_閲覧'],
  },
  'jpRecord-detail': recordPage,
  'record-detail': recordPage,
  'calendar-detail': { routeName: 'eventDetail', permission: Functionality['園の予定_閲覧'] },
  'applyManagement-RecordDay': {
    routeName: 'applyRecord',
    permission: Functionality['申込管理_閲覧'],
  },
} as const satisfies Record<string, { routeName: RouteName; permission: number }>;

type RelatedItemKey = keyof typeof relatedItemRouteMap;

type RelatedItemPage = (typeof relatedItemRouteMap)[RelatedItemKey];

export interface RelatedItemPageInfo {
  routeName: RelatedItemPage['routeName'];
  permission: number;
  routeParams: object;
}

const SEPARATOR = '://';

export const createRelatedItem = (
  Brief: string,
  key: RelatedItemKey,
  params: object,
): RelatedItemInfo => ({ Brief, Uri: `${key}${SEPARATOR}${JSON.stringify(params)}` });

/** Links come from other clients, too: nothing for one that does not hold a record of parameters. */
export function parseRelatedItemUri(uri: string): { keyUri: string; params: object } | undefined {
  const [keyUri = '', json = '', ...rest] = uri.split(SEPARATOR);
  if (rest.length > 0) return undefined;
  try {
    const params: unknown = JSON.parse(json);
    const isRecord = typeof params === 'object' && params !== null && !Array.isArray(params);
    return isRecord ? { keyUri, params } : undefined;
  } catch {
    return undefined;
  }
}

export const hasPageInZt = (key: string): key is RelatedItemKey =>
  Object.hasOwn(relatedItemRouteMap, key);

/** Where the link leads; nothing when this app has no such screen. */
export function getPageInfoOfRelatedItem(uri?: string | null): RelatedItemPageInfo | undefined {
  const link = uri ? parseRelatedItemUri(uri) : undefined;
  if (!link || !hasPageInZt(link.keyUri)) return undefined;
  return { ...relatedItemRouteMap[link.keyUri], routeParams: link.params };
}
