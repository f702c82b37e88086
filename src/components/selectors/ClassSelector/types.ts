import type { ClassItem, ClubItem, CocItem } from '@/core/records/classes';
import type { SelectedClassesState } from '@/core/store';

/** What a row of the selector stands for; "notInGrade" are the kids outside every class. */
export type CocType = SelectedClassesState['selected']['type'];

/** "all", the headers of the groups, and the kids outside every class. */
export interface SynthesizedItem {
  id: number;
  /** A text key, or a text of the caller. */
  name: string;
  code: 0;
  type: CocType;
  badge: number;
  selectable: boolean;
}

export type CocRowItem = CocItem & {
  groupType: CocItem['type'];
  badge: number;
  selectable: true;
};

export type CocSelectorItem = SynthesizedItem | CocRowItem;

type BadgeMap = Readonly<Record<number, number>>;

/** The counts beside the rows; the maps go from the id to the count. */
export interface CocBadge {
  total?: number;
  classBadgeMap?: BadgeMap;
  clubBadgeMap?: BadgeMap;
  notInGrade?: number;
}

/** "Root" is the row "all"; without it the kids outside every class are left out, too. */
export type SelectorMode = 'default' | 'class' | 'club' | 'classWithoutRoot' | 'cocWithoutRoot';

export interface SelectedAll {
  type: 'all';
  id: number;
  name: string;
  classes: ClassItem[];
  clubs: ClubItem[];
}

export interface SelectedNotInGrade {
  type: 'notInGrade';
  id: number;
  name?: string;
}

export type SelectedCoc =
  | SelectedAll
  | SelectedNotInGrade
  | { type: 'class'; id: number; name: string; class: ClassItem }
  | { type: 'club'; id: number; name: string; club: ClubItem };

export interface MultipleSelectedCoc {
  /** Every class and every club of the list is chosen. */
  isAll: boolean;
  classes: ClassItem[];
  clubs: ClubItem[];
}
