/*
 * Makes up choices for an application to a given item. `pickChoices` goes by the item's `detail`
 * and daycare type and draws a time, flag, classroom or remark for what is offered; the rest
 * becomes null, or 0 for the flags. The result has the same shape that `readChoices` builds from a
 * request.
 */
import type { ApplySnapChoices } from '@/features/apply/types';
import type { Random } from '../../data/random.ts';
import { daycareType, type Item } from './items.ts';

export type Choices = { [Name in keyof Required<ApplySnapChoices>]: ApplySnapChoices[Name] | null };

const remarks = [
  '',
  '',
  '',
  '祖母がお迎えに行きます。',
  '仕事の都合で、少し早くなるかもしれません。',
  'きょうだいと一緒にお願いします。',
  '初めての利用です。よろしくお願いいたします。',
];

/** A time within a window, in steps of a quarter of an hour. */
function pickTime(random: Random, window: string) {
  // Times are counted in quarters of an hour: '07:30,08:30' becomes 30 and 34. The ends of a
  // window must fall on a quarter, otherwise these are no whole numbers.
  const [from = 0, to = 0] = window.split(',').map((time) => {
    const [hours = 0, minutes = 0] = time.split(':').map(Number);
    return hours * 4 + minutes / 15;
  });
  const time = random.between(from, to);
  // A drawn 31 leaves 31 % 4 = 3 quarters, so 45 minutes, and floor(31 / 4) = 7 hours: '07:45'.
  const minutes = String((time % 4) * 15).padStart(2, '0');
  return `${String(Math.floor(time / 4)).padStart(2, '0')}:${minutes}`;
}

export function pickChoices(random: Random, { detail, daycareType: type }: Item): Choices {
  const time = (windows?: string[] | null) => (windows?.[0] ? pickTime(random, windows[0]) : null);
  // On holidays both times share one text, such as '08:30,15:00', the form that `times` accepts in
  // requests.
  const isHoliday = type === daycareType.holiday;
  // About one in five applications for both halves of the day keeps only the morning.
  const isOnlyMorning = type === daycareType.both && random.chance(0.2);
  const flag = (isAsked: unknown, share: number) => (isAsked ? Number(random.chance(share)) : 0);
  return {
    goSchoolDate: time(detail.goSchoolDate),
    leaveSchoolDate: isOnlyMorning ? null : time(detail.leaveSchoolDate),
    holiday: isHoliday ? `${time(detail.holiday)},${time(detail.holidayLeaveSchool)}` : null,
    snack: flag(detail.snack, 0.7),
    eatSurvey: flag(detail.eatSurvey, 0.9),
    milkSurvey: flag(detail.milkSurvey, 0.6),
    extraClassroom: detail.extraClassroom ? random.pick(detail.extraClassroom) : null,
    remark: detail.remark ? random.pick(remarks) : null,
  };
}
