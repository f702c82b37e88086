import { COC, type CocItem } from '@/core/records/classes';
import type { CocCount, CocCountEntry } from '@/core/unread';
import { i18nKeys } from '@/i18n';
import type { CocBadge, CocRowItem, CocSelectorItem, SelectorMode, SynthesizedItem } from './types';

interface ItemSettings extends Omit<SynthesizedItem, 'id' | 'name' | 'code'> {
  id?: number;
  selectorItemName: string;
}

const buildSelectorItem = ({
  id = 0,
  selectorItemName,
  ...rest
}: ItemSettings): SynthesizedItem => ({ id, name: selectorItemName, code: 0, ...rest });

/** What is reported when there is no class and no club to choose. */
export const buildEmptyListCallbackItem = (name: string = i18nKeys.SELECTOR_ITEM_ALL) =>
  buildSelectorItem({ selectorItemName: name, selectable: true, badge: 0, type: 'all' });

const buildHeader = (type: CocItem['type'], selectorItemName: string) =>
  buildSelectorItem({ selectorItemName, selectable: false, badge: 0, type });

const isListed = (item: CocItem) => item.id !== 0 && (item.type === 'club' || item.classType === 1);

interface ListSettings {
  dataList: readonly CocItem[];
  cocBadge?: CocBadge;
  mode?: SelectorMode;
  allText?: string;
  classGroupText?: string;
  clubGroupText?: string;
  showNotInGrade?: boolean;
}

/** "All", the classes and the clubs under their headers, and the kids outside every class. */
export function buildSingleClassSelectorItemList({
  dataList,
  cocBadge = {},
  mode = 'default',
  allText = i18nKeys.SELECTOR_ITEM_ALL,
  classGroupText = i18nKeys.SELECTOR_ITEM_CLASS_GROUP,
  clubGroupText = i18nKeys.SELECTOR_ITEM_CLUB_GROUP,
  showNotInGrade = false,
}: ListSettings): CocSelectorItem[] {
  const { total = 0, classBadgeMap = {}, clubBadgeMap = {}, notInGrade = 0 } = cocBadge;

  function buildGroup(type: CocItem['type'], header: string): CocSelectorItem[] {
    const badges = type === 'class' ? classBadgeMap : clubBadgeMap;
    const rows = dataList
      .filter((item) => item.type === type && isListed(item))
      .map((item): CocRowItem => ({
        ...item,
        groupType: type,
        selectable: true,
        badge: badges[item.id] ?? 0,
      }));
    return rows.length > 0 ? [buildHeader(type, header), ...rows] : [];
  }

  const groups = [
    ...(mode === 'club' ? [] : buildGroup('class', classGroupText)),
    ...(mode === 'class' || mode === 'classWithoutRoot' ? [] : buildGroup('club', clubGroupText)),
  ];
  const hasRoot = mode !== 'classWithoutRoot' && mode !== 'cocWithoutRoot';
  if (!hasRoot || groups.length === 0) return groups;

  const all = { ...buildEmptyListCallbackItem(allText), badge: total };
  if (!showNotInGrade) return [all, ...groups];
  const outsideItem = buildSelectorItem({
    id: COC.GRADE_NONE_ID,
    selectorItemName: i18nKeys.QK_NO_COC,
    selectable: true,
    badge: notInGrade,
    type: 'notInGrade',
  });
  return [all, ...groups, outsideItem];
}

type Counted = 'leaveCount' | 'commentCount';

const countById = (counted: Counted, entries: readonly CocCountEntry[] = []) =>
  Object.fromEntries(entries.map((entry) => [entry.id, entry[counted]]));

/** How much of it waits in each class and club. */
export const buildCocBadge = (counted: Counted, counts?: CocCount): CocBadge => ({
  total: counts?.all[counted],
  classBadgeMap: countById(counted, counts?.classes),
  clubBadgeMap: countById(counted, counts?.clubs),
});
