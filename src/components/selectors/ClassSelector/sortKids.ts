import type { CocKid } from '@/core/records/classes';

/** First the kids without a reading by id, then the others by reading. */
export function sortKids(kids: readonly CocKid[]): CocKid[] {
  // Asking for a collation anew with each comparison takes phones seconds.
  const { compare } = new Intl.Collator();
  return kids.toSorted((one, other) => {
    const [reading, otherReading] = [one.furiGana ?? '', other.furiGana ?? ''];
    const byReading =
      reading && otherReading
        ? compare(reading, otherReading)
        : Number(reading !== '') - Number(otherReading !== '');
    return byReading || one.id - other.id;
  });
}
