import { ContactBookItemTarget } from '@/common/constant/contactBook';
import { useAlert } from '@/components/alerts';
import { i18nKeys, useTranslate } from '@/i18n';
import { useSaveContactBookRecord } from './mutations/save';
import { useContactBookSetting } from './queries';
import { getBuiltinImageItem, getBuiltinSummaryItem } from './rules/items';
import { buildSaveBody, type Fault, findFault, type SaveArgs } from './rules/upsert';
import type { ContactBookItem, ItemValueMap } from './types';

const faultTexts: Record<Fault, string> = {
  missing: i18nKeys.CONTACT_BOOK_REQUIRED_FIELD,
  halfTimeRange: i18nKeys.CONTACT_BOOK_TIME_RANGE_INVALID,
};

/** Gives a function for the message about the first fault; it is empty when there is none. */
export function useValidator() {
  const translate = useTranslate();
  return (items: readonly ContactBookItem[], itemValueMap: ItemValueMap): string => {
    for (const item of items) {
      const fault = findFault(item, itemValueMap);
      if (fault) return translate(faultTexts[fault], { field: item.name });
    }
    return '';
  };
}

/** What a grade's teachers fill in for a kid, and how it is saved; `id` is that of a record that exists. */
export function useContactBookUpsert(gradeId: number, id?: number) {
  const alert = useAlert();
  const validate = useValidator();
  const { getItemsByGradeId, isLoading, gradeError, refetch } = useContactBookSetting(
    ContactBookItemTarget.Teacher,
  );
  const { mutate, isLoading: isSaving } = useSaveContactBookRecord();

  const items = getItemsByGradeId(gradeId);
  const summaryItem = getBuiltinSummaryItem(items);
  const imageItem = getBuiltinImageItem(items);
  const normalItems = items.filter((item) => item !== summaryItem && item !== imageItem);

  function save(args: SaveArgs) {
    const { itemValueMap, showSchedulePublicUI, isPublic, publicTime } = args;
    const shown = [summaryItem, imageItem, ...normalItems].filter((item) => item !== undefined);
    const isPast = showSchedulePublicUI && isPublic && publicTime < new Date();
    const message =
      validate(shown, itemValueMap) || (isPast ? i18nKeys.CONTACT_BOOK_SCHEDULE_TIME_INVALID : '');
    if (message) alert({ message });
    else mutate({ ...args, body: buildSaveBody(args, items, id) });
  }
  return {
    summaryItem,
    imageItem,
    normalItems,
    save,
    isSaving,
    /** Without items a save would empty the record. */
    hasItems: items.length > 0,
    itemState: { loading: isLoading, error: gradeError, refetch },
  };
}
