import { i18nKeys, useTranslate } from '@/i18n';
import { useNoticeLabelsQuery } from './queries';
import type { NoticeLabel } from './types';

/** Labels with higher codes belong to other features. */
export const MAX_LABEL_CUSTOM_CODE = 90;

const selectOwn = (labels: NoticeLabel[]) =>
  labels.filter(({ code }) => code <= MAX_LABEL_CUSTOM_CODE);

const selectSelectable = (labels: NoticeLabel[]) =>
  selectOwn(labels).filter(({ enable }) => enable);

const noLabels: NoticeLabel[] = [];

/** What the templates can be filtered by: all, one of the labels, or none. */
export function useLabelFilterItem() {
  const translate = useTranslate();
  const { data = noLabels, isFetching, refetch } = useNoticeLabelsQuery(selectOwn);
  const items: { id: number | string; name: string }[] = [
    { id: 'all', name: translate(i18nKeys.QK_ALL) },
    ...data.map(({ id, name }) => ({ id, name })),
    { id: 'none', name: translate(i18nKeys.QK_NO_SETTING) },
  ];
  return { items, isFetching, refetch };
}

/** The labels that a notice can be given. */
export function useCanSelectLabels() {
  const { data, isLoading, isFetching, refetch } = useNoticeLabelsQuery(selectSelectable);
  return {
    labels: data ?? noLabels,
    /** Off as long as the labels could not be loaded. */
    isKnown: data !== undefined,
    isLoading,
    isFetching,
    refetch,
    /** Leaves the ids as they are while nobody knows the labels. */
    keepSelectable: (ids: readonly number[] = []): number[] =>
      [...new Set(ids)].filter((id) => !data || data.some((label) => label.id === id)),
  };
}

const toMap = (labels: NoticeLabel[]) => new Map(labels.map((label) => [label.id, label]));
const noMap = new Map<number, NoticeLabel>();

/** For what is drawn with every card: after a failure the cards that appear do not each ask again. */
export const useNoticeLabelMap = () =>
  useNoticeLabelsQuery(toMap, { retryOnMount: false }).data ?? noMap;
