import type { KidRecord } from '@/core/records/kids';
import { formatKidCode } from '@/core/texts';

type KidClub = NonNullable<KidRecord['kidClubs']>[number];

const getText = (group: string | undefined, name: string, code?: string | number | null) =>
  `${group ?? ''} ${name} ${formatKidCode(code, true)}`;

function compareClubs({ club: a }: KidClub, { club: b }: KidClub): number {
  const byNumber = (one?: string | number, other?: string | number) =>
    Number(one ?? 0) - Number(other ?? 0);
  return (
    byNumber(a.courseType?.code, b.courseType?.code) ||
    byNumber(a.courseType?.id, b.courseType?.id) ||
    byNumber(a.code, b.code) ||
    a.name.localeCompare(b.name)
  );
}

/** The kid's class in the year, then the clubs of every year, each with the kid's number there. */
export function getClassTexts({ kidClasses, kidClubs }: KidRecord, year: number): string[] {
  const own = kidClasses?.find((entry) => entry.class.year === year);
  const clubs = (kidClubs ?? []).filter(({ club }) => club.name).toSorted(compareClubs);
  return [
    ...(own?.class.name ? [getText(own.class.grade?.name, own.class.name, own.code)] : []),
    ...clubs.map(({ club, code }) => getText(club.courseType?.name, club.name, code)),
  ];
}
