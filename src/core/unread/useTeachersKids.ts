import { uniq } from '@/common/collections';
import { type CocKidList, useAllKidsQuery, useCocListQuery } from '@/core/records/classes';
import type { KidMap } from './cocCount';

function toKidMap({ classes, clubs }: CocKidList): KidMap {
  const toIds = (groups: CocKidList['classes']) =>
    new Map(groups.map(({ id, kids }) => [id, kids.map((kid) => kid.id)]));
  return { classes: toIds(classes), clubs: toIds(clubs) };
}

const NO_KIDS: KidMap = { classes: new Map(), clubs: new Map() };

/** The teacher's classes and clubs with the ids of their kids. */
export function useTeachersKids() {
  const cocListQuery = useCocListQuery();
  const cocList = cocListQuery.data ?? [];
  const classes = cocList.filter(({ type }) => type === 'class');
  const clubs = cocList.filter(({ type }) => type === 'club');

  const kidsQuery = useAllKidsQuery({
    classIds: classes.map(({ id }) => id),
    clubIds: clubs.map(({ id }) => id),
    select: toKidMap,
  });
  const kidMap = kidsQuery.data ?? NO_KIDS;
  const kidIds = uniq([...kidMap.classes.values(), ...kidMap.clubs.values()].flat());

  return {
    hasNoKids:
      kidIds.length === 0 &&
      cocListQuery.data !== undefined &&
      (cocList.length === 0 || kidsQuery.data !== undefined),
    classes,
    clubs,
    kidMap,
    kidIds: kidIds.sort((one, other) => one - other),
    isLoading: cocListQuery.isLoading || kidsQuery.isLoading,
    error: cocListQuery.error ?? kidsQuery.error,
  };
}
