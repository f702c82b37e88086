import type { ClassItem, ClubItem, CocItem } from '@/core/records/classes';
import type { CocType, MultipleSelectedCoc, SelectedCoc, SelectedNotInGrade } from './types';

export const isClass = (item: CocItem): item is ClassItem => item.type === 'class';
export const isClub = (item: CocItem): item is ClubItem => item.type === 'club';

interface Wanted {
  id: number;
  cocType: CocType;
  /** What the selector was built from. */
  cocList: readonly CocItem[];
  name?: string;
}

/** A class or club that is not in the list (any more) gives the selection of all. */
export function getSelectedCoc({ id, cocType, cocList, name }: Wanted): SelectedCoc {
  const item = cocList.find((it) => it.type === cocType && it.id === id);
  if (item?.type === 'class') return { type: 'class', class: item, id, name: item.name };
  if (item?.type === 'club') return { type: 'club', club: item, id, name: item.name };
  if (cocType === 'notInGrade') return { type: 'notInGrade', id, name };
  return {
    type: 'all',
    classes: cocList.filter(isClass),
    clubs: cocList.filter(isClub),
    id,
    name: name ?? '',
  };
}

/** The server takes the kids outside every class as a class of its own. */
export function getClasses(selected?: SelectedCoc): (ClassItem | SelectedNotInGrade)[] {
  if (selected?.type === 'all') return selected.classes;
  if (selected?.type === 'class') return [selected.class];
  return selected?.type === 'notInGrade' ? [selected] : [];
}

export function getClubs(selected?: SelectedCoc): ClubItem[] {
  if (selected?.type === 'all') return selected.clubs;
  return selected?.type === 'club' ? [selected.club] : [];
}

export const getClassIds = (selected?: SelectedCoc) => getClasses(selected).map(({ id }) => id);
export const getClubIds = (selected?: SelectedCoc) => getClubs(selected).map(({ id }) => id);

export const isMultipleSelectedCoc = (
  selected: SelectedCoc | MultipleSelectedCoc,
): selected is MultipleSelectedCoc => 'isAll' in selected;
