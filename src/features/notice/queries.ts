import type { ListQuery } from '@/components/List';
import { type SelectedCoc, useCocKidsQuery } from '@/components/selectors/ClassSelector';
import { unlessGone } from '@/core/http';
import {
  noCacheQueryKeys,
  PAGE_SIZE,
  type QueryKey,
  queryKeys,
  refreshOutdated,
  useInfiniteQuery,
  useQuery,
  useQueryWithCache,
} from '@/core/query';
import type { CocKid } from '@/core/records/classes';
import {
  getDetail,
  getOverdueNoticeIdList,
  getReceiveList,
  list,
  listNoticeLabels,
  listNoticeTpls,
} from './api';
import { getStatusByTabKey, NOTICE_TABS, type NoticeListTabKeyEnum } from './tabs';
import type {
  NoticeLabel,
  NoticeListFilter,
  NoticeRecord,
  NoticeStatus,
  NoticeSummary,
  NoticeTemplate,
  NoticeTplFilter,
} from './types';

const keys = noCacheQueryKeys.notice;

/** Every tab with its classes, and every search. */
export const noticeLists = [keys.list.toKey(), keys.searchList.toKey()];

/** The service gives the rows of a list without their status. */
type ListedNotice = NoticeSummary & Pick<NoticeRecord, 'status'>;

function usePages(key: QueryKey, filter: NoticeListFilter, enabled: boolean) {
  const pageSize = PAGE_SIZE.noticeList;
  const { status } = filter;
  const query = useInfiniteQuery(
    key,
    async (pageNum) => {
      const notices = await list(filter, { pageNum, pageSize });
      return { list: notices.map((it): ListedNotice => ({ ...it, status })), pageSize };
    },
    { enabled, select: (pages) => pages.list },
  );
  return { query, notices: query.data, refresh: query.refetch };
}

/** What the list is told while the kids of its class are not there. */
function waitFor({ isLoading, loadingError, reload }: ReturnType<typeof useCocKidsQuery>) {
  const state: ListQuery = {
    isLoading,
    isFetching: isLoading,
    isRefetching: false,
    isError: loadingError !== undefined,
    error: loadingError ?? null,
    refetch: reload,
  };
  return state.isLoading || state.isError ? state : undefined;
}

const idsOf = (kids: CocKid[]) => kids.map(({ id }) => id);

/** The notices of a tab that concern a class, a club or everybody. */
export function useNoticeList(
  tabKey: NoticeListTabKeyEnum,
  selected?: SelectedCoc,
  overdueIds: readonly number[] = [],
) {
  const kids = useCocKidsQuery({ selectedCoc: selected });
  const isAll = selected?.type === 'all';
  const waiting = isAll ? undefined : waitFor(kids);
  const sort = NOTICE_TABS.find(({ key }) => key === tabKey)?.sort;
  const filter: NoticeListFilter = {
    classIds: selected?.type === 'class' ? [selected.id] : [],
    clubIds: selected?.type === 'club' ? [selected.id] : [],
    kidIds: isAll ? [] : idsOf(kids.data),
    status: getStatusByTabKey(tabKey),
    sort: sort ?? { property: 'sendTime', value: 'asc' },
  };
  const { query, notices, refresh } = usePages(
    keys.list.toKeyWithArgs(filter),
    filter,
    selected !== undefined && !waiting,
  );
  return {
    refresh: waiting ? kids.reload : refresh,
    query: waiting ?? query,
    notices:
      overdueIds.length === 0
        ? notices
        : notices?.map((notice) => ({ ...notice, isOverdue: overdueIds.includes(notice.id) })),
  };
}

/** Nothing is sought without a word, unless the user pulls the list. */
export const useNoticeSearch = (keyword: string, status: NoticeStatus) =>
  usePages(
    keys.searchList.toKeyWithArgs(keyword, status),
    { status, keyword, sort: { property: 'sendTime', value: 'desc' } },
    keyword !== '',
  );

/**
 * No record means that it was deleted, or is none of the teacher's business. A failure needs no dialog: the
 * page shows it, and the form reads the notice again before it saves.
 */
export const useNoticeDetail = (noticeId = 0) =>
  useQuery(
    keys.detail.toKeyWithArgs(noticeId),
    () => unlessGone(getDetail(noticeId)),
    {
      enabled: noticeId !== 0,
      onSuccess: (notice) =>
        refreshOutdated<ListedNotice>(
          noticeLists,
          ({ id, status }) => id === noticeId && status !== notice?.status,
        ),
    },
    false,
  );

export const useReceiveList = (request: { noticeId: number }) =>
  useQuery(keys.receiveList.toKeyWithArgs(request.noticeId), () => getReceiveList(request));

const noIds: number[] = [];

export function useOverdueNoticeIdList() {
  const { data = noIds } = useQuery(keys.overdueNoticeIdList.toKey(), getOverdueNoticeIdList);
  return data;
}

export const useNoticeLabelsQuery = <Selected = NoticeLabel[]>(
  select?: (labels: NoticeLabel[]) => Selected,
  options?: { retryOnMount: boolean },
) => useQueryWithCache(queryKeys.notice.labels.toKey(), listNoticeLabels, { select, ...options });

export const useNoticeTplsQuery = <Selected = NoticeTemplate[]>(
  filter?: NoticeTplFilter,
  select?: (templates: NoticeTemplate[]) => Selected,
) =>
  useQueryWithCache(queryKeys.notice.tpls.toKeyWithArgs(filter), () => listNoticeTpls(filter), {
    select,
  });
