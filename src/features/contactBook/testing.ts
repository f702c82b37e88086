import { nursery } from '@/testing/nursery';

/** What the teachers of the first institution wrote on a day. */
export const pagesOf = (day: string) =>
  nursery.data.contactBookPages.filter(
    ({ date, type, institutionId }) => date === day && type === 2 && institutionId === 301,
  );
