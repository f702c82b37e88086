import { calculateAge, getDateStr } from '@/common/dates';
import type { KidCustomizeItem, KidEnrollment, KidRecord } from '@/core/records/kids';
import { formatKidCode } from '@/core/texts';
import { i18nKeys } from '@/i18n';

/** "(4才)" */
export const calcKidAgeString = (
  birthday: string,
  today: Date,
  translate: (key: string) => string,
) => `(${calculateAge(birthday, today).age}${translate(i18nKeys.KID_LABEL_AGE_YEAR)})`;

/** The text key of how a kid belongs to the institution in a work year. Who leaves within it still does. */
export function calcKidStatus(workYear: number, enrollment?: KidEnrollment | null): string {
  const { graduateDate, withdrawDate, enrollmentDate } = enrollment ?? {};
  const isBefore = (date: string | null | undefined, day: string) =>
    Boolean(date) && getDateStr(date ?? null) < day;
  const firstDay = `${workYear}-04-01`;
  if (isBefore(graduateDate, firstDay)) return i18nKeys.KID_STUDENT_STATUS_GRADUATE;
  if (isBefore(withdrawDate, firstDay)) return i18nKeys.KID_STUDENT_STATUS_WITHDRAW_NEW_VERSION;
  return isBefore(enrollmentDate, `${workYear + 1}-04-01`)
    ? i18nKeys.KID_STUDENT_STATUS_ENROLLMENT
    : i18nKeys.KID_STUDENT_STATUS_NOTENROLLMENT;
}

const customFields = [1, 2, 3, 4, 5, 6] as const;

/** The institution's own fields that have a caption, with what the kid's record holds. */
export const buildCustomize = (items: readonly KidCustomizeItem[], kid: KidRecord) =>
  customFields.flatMap((field) => {
    const caption = items.findLast(({ name }) => name === `customer${field}`)?.customer;
    return caption ? { caption, value: kid[`remark${field}`] } : [];
  });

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
