/*
 * Builds the moments that every institution starts with, and defines how a moment is stored.
 * createMoments goes through the samples once per institution, finds receivers and sender by their
 * place in that institution's lists, and adds media from findMedia. Sent moments get their
 * readings from planReadings at once, drafts get none. The ids made by toMomentId are also what
 * planReadings reads its number from, so the two must fit together.
 */
import type { MomentImage, MomentRecord, MomentVideo, NewMoment } from '@/features/moment/types';
import { dayFrom, earlier } from '../../data/dates.ts';
import type { Start } from '../../data/shared.ts';
import { sampleUrl } from '../../samples.ts';
import { planSeals } from '../notices/records.ts';
import { type Sample, samples } from './samples.ts';

type Kept = 'id' | 'images' | 'videos' | 'remark' | 'sender' | 'isDraft' | 'createAt' | 'sendAt';

/**
 * Receivers are kept as ids only; names and avatars are looked up when a moment is shown, so they
 * follow changes to the kids.
 */
export interface Moment extends Pick<MomentRecord, Kept>, Pick<NewMoment, 'classes4Sending'> {
  institutionId: number;
  kidIds: number[];
  /** When the guardians of a kid open the moment. */
  readings: Record<number, string>;
}

/**
 * Gives 24 characters: 1 becomes 6650, then nineteen zeros and a 1. planReadings cuts off the
 * first four characters and gets the 1 back, so the prefix must keep its length.
 */
export const toMomentId = (number: number) => `6650${String(number).padStart(20, '0')}`;

/** Some guardians look at once, some in the evening, and a few never. */
export const planReadings = (id: string, kidIds: readonly number[], sent: Date) =>
  planSeals(
    Number(id.slice(4)),
    kidIds.map((kidId) => ({ kidId })),
    sent,
  );

/** Of the school album, where they have the same ids. */
function findMedia(institution: { id: number }, photos: Sample['photos'], place: number) {
  // In institution 3 the picture at index 5 has the id 3005 and the file photo-6.jpg, as files
  // count from 1.
  const toId = (index: number) => institution.id * 1000 + index;
  const urlOf = (index: number) => sampleUrl(institution, 'moment', `photo-${index + 1}.jpg`);
  const [first, count] = photos ?? [0, 0];
  const images = Array.from({ length: count }, (_, index): MomentImage => {
    // Goes round after 60 pictures: with a first of 38 and a count of 30 it takes 38 to 59, then 0
    // to 7.
    const at = (first + index) % 60;
    const imageSize = { width: 1600, height: 1200 };
    return { id: toId(at), url: urlOf(at), thumb: urlOf(at), imageSize };
  });
  // The id follows the place of the sample, and the thumb lies behind the 60 pictures: place 2
  // gives photo-63.jpg.
  const video: MomentVideo = {
    id: toId(place),
    url: sampleUrl(institution, 'moment', 'film.mp4'),
    thumb: urlOf(60 + place),
    duration: 3,
  };
  return { images, videos: photos ? [] : [video] };
}

export const createMoments = (start: Start): Moment[] => {
  // Counts on across the institutions, so that no two moments get the same id. With 20 samples,
  // the second institution starts at 21.
  let last = 0;
  return start.institutions.flatMap((institution) => {
    const own = <Item extends { institutionId: number }>(list: Item[]) =>
      list.filter(({ institutionId }) => institutionId === institution.id);
    const [staff, classes, clubs] = [own(start.teachers), own(start.classes), own(start.clubs)];
    // Kids who have left receive nothing.
    const kids = own(start.kids).filter(({ withdrawDate }) => withdrawDate === null);
    // Places go round, so a sample also works with fewer classes or staff: place 5 of 4 gives
    // index 1. An empty list gives an empty result, since 5 % 0 is NaN and finds nothing.
    const at = <Item>(list: Item[], place: number) =>
      [list[place % list.length]].flatMap((it) => it ?? []);

    function address(to: Sample['to']) {
      if (to === 'all') return { classes, clubs, kids };
      if ('club' in to) {
        const chosen = at(clubs, to.club);
        return {
          classes: [],
          clubs: chosen,
          kids: kids.filter(({ clubIds }) => chosen.some(({ id }) => clubIds.includes(id))),
        };
      }
      const chosen = (Array.isArray(to) ? to : [to.of]).flatMap((place) => at(classes, place));
      // A list of places addresses whole classes. With { kids: 3, of: 4 } the first three kids of
      // the class at place 4 are taken and no class is named, so that the kids are named instead.
      const inside = kids.filter(({ classId }) => chosen.some(({ id }) => id === classId));
      return Array.isArray(to)
        ? { classes: chosen, clubs: [], kids: inside }
        : { classes: [], clubs: [], kids: inside.slice(0, to.kids) };
    }

    return samples.map((sample, place): Moment => {
      const { days, time, isDraft = false, from, to, photos, remark } = sample;
      const id = toMomentId(++last);
      const receivers = address(to);
      const kidIds = receivers.kids.map((kid) => kid.id);
      // A sample of day 0 can name an hour that has not come yet, which is why today's time is
      // passed to earlier as well.
      const created = earlier(dayFrom(start.today, -days, ...time), start.today);
      const [sender] = at(staff, from);
      const toReceiver = (group: { id: number; name: string }) => ({
        classId: group.id,
        name: group.name,
      });
      return {
        id,
        institutionId: institution.id,
        classes4Sending: {
          all: to === 'all',
          classList: {
            normalList: receivers.classes.map(toReceiver),
            interestList: receivers.clubs.map(toReceiver),
          },
        },
        kidIds,
        ...findMedia(institution, photos, place),
        remark,
        sender: { teacherId: sender?.id ?? 0, teacherName: sender?.name ?? '' },
        isDraft,
        createAt: created.toISOString(),
        sendAt: isDraft ? null : created.toISOString(),
        readings: isDraft ? {} : planReadings(id, kidIds, created),
      };
    });
  });
};
