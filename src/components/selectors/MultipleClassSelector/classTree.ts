import type { ClassItem, ClubItem, CocItem } from '@/core/records/classes';
import { i18nKeys } from '@/i18n';
import { isClass, isClub, type MultipleSelectedCoc } from '../ClassSelector';

interface Group<Type extends CocItem['type'], Item> {
  id: 0;
  code: 0;
  name: string;
  type: Type;
  children: Item[];
}

interface ClassGroup extends Group<'class', ClassItem> {
  classType: 0;
  gradeId: 0;
  isClass: true;
}

interface ClubGroup extends Group<'club', ClubItem> {
  courseTypeId: 0;
  isYearClub: 0;
  kidClubCode: '';
  isClub: true;
}

export type CocNode = CocItem | ClassGroup | ClubGroup;

interface TreeSettings {
  dataList: readonly CocItem[];
  classGroupText?: string;
  clubGroupText?: string;
}

/** The classes below one head, and the clubs below another; a head without any is left out. */
export function buildMultipleClassSelectorItemList({
  dataList,
  classGroupText = i18nKeys.SELECTOR_ITEM_ALL_CLASS,
  clubGroupText = i18nKeys.SELECTOR_ITEM_ALL_CLUB,
}: TreeSettings): (ClassGroup | ClubGroup)[] {
  const classes = dataList.filter(isClass);
  const clubs = dataList.filter(isClub);
  const tree: (ClassGroup | ClubGroup)[] = [];
  if (classes.length > 0) {
    tree.push({
      id: 0,
      code: 0,
      name: classGroupText,
      classType: 0,
      gradeId: 0,
      isClass: true,
      type: 'class',
      children: classes,
    });
  }
  if (clubs.length > 0) {
    tree.push({
      id: 0,
      code: 0,
      name: clubGroupText,
      isYearClub: 0,
      courseTypeId: 0,
      kidClubCode: '',
      isClub: true,
      type: 'club',
      children: clubs,
    });
  }
  return tree;
}

/** A class and a club may have one id. */
export const getCocKey = ({ id, type }: Pick<CocNode, 'id' | 'type'>) => `${id || 0}_${type}`;

export const isCocItem = (node: CocNode): node is CocItem => !('children' in node);

/** What is chosen, as it is reported; `listed` is missing while the classes are. */
export function toSelectedCoc(
  chosen: readonly CocItem[],
  listed: readonly CocItem[] | undefined,
): MultipleSelectedCoc {
  const items = chosen.filter(({ id }) => id > 0);
  const keys = new Set(items.map(getCocKey));
  const isEmpty = listed !== undefined && items.length === 0;
  return {
    isAll: listed?.length ? listed.every((item) => keys.has(getCocKey(item))) : isEmpty,
    classes: items.filter(isClass),
    clubs: items.filter(isClub),
  };
}
