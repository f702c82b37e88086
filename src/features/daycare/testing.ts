import { nursery } from '@/testing/nursery';

/** A kid of five, who has been in the nursery for years. */
export function getKid() {
  const kid = nursery.data.kids.find(
    ({ classId, withdrawDate }) => classId === 4015 && !withdrawDate,
  );
  if (!kid) throw new Error('The class is empty.');
  return kid;
}

/** Gives the kid exactly these records. */
export function keepRecords(
  kidId: number,
  records: { stage: 50 | 40; year: number; personalGoal: string }[],
) {
  const [first] = nursery.data.guidanceRecords;
  if (!first) throw new Error('There are no records.');
  nursery.data.guidanceRecords = records.map((record, index) => ({
    ...first,
    ...record,
    id: index + 1,
    kidId,
  }));
}
