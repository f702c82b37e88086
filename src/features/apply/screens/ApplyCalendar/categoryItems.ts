/*
 * Offers the apply categories as the entries of a selector and works out which entry counts as
 * chosen now, by holding the loaded list against the selection kept in the store.
 */
import { useSelector, type SelectedApplyCategory } from '@/core/store';
import { i18nKeys } from '@/i18n';
import { useApplyCategoryQuery } from '../../queries';
import type { ApplyCategory } from '../../types';

/** Stands for every category: it narrows nothing. */
export const ALL_CATEGORIES = -1;

export const buildApplyCategorySeletoryItemList = (
  dataList: readonly SelectedApplyCategory[],
): SelectedApplyCategory[] => [
  { id: ALL_CATEGORIES, code: 0, name: i18nKeys.SELECTOR_ITEM_APPLY_CATEGORY_ALL, type: 0 },
  ...dataList,
];

const toItems = (categories: ApplyCategory[]): SelectedApplyCategory[] =>
  categories.map(({ id, code, name, type }) => ({ id, code, name, type }));

const useApplyCategoryItem = () => useApplyCategoryQuery(toItems);

/** The categories to choose from, and the one that was chosen last. */
export function useCategoryChoice() {
  const { data = [], error, isLoadingError, isLoading, isFetching } = useApplyCategoryItem();
  const kept = useSelector(({ applyCategory }) => applyCategory.selected);
  const items = data.length > 0 ? buildApplyCategorySeletoryItemList(data) : [];
  // While loading, the kept choice stands. Afterwards it is looked up by id, so a kept category
  // that is gone falls back to items[0], the entry for all; with no categories there is no current
  // one either.
  const current = isLoading ? kept : (items.find(({ id }) => id === kept?.id) ?? items[0]);
  return { items, current, error: isLoadingError && error, isLoading, isFetching };
}
