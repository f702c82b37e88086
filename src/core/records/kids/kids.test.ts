import { nursery, signIn } from '@/testing/nursery';
import {
  getKidAmount,
  getKidById,
  getKidCustomize,
  getKidFirstParent,
  getKidList,
  getKidTeacherList,
  getLightKid,
  updateKidMemo,
} from './api';

beforeEach(() => signIn());

const findKid = () => {
  const kid = nursery.data.kids.find((it) => it.institutionId === 301 && it.classId !== null);
  if (!kid) throw new Error('The nursery has no kid in a class.');
  return kid;
};

test('the kid list is asked for by page, and a search text arrives whole', async () => {
  const [one = 0, other = 0] = nursery.data.classes.map(({ id }) => id);
  await getKidList([one, other], [], { num: 2, limit: 5 }, undefined, true);
  await getKidList([one], [], undefined, 'あ&page=9=');
  const amount = await getKidAmount([one], []);

  const [first, second] = nursery.journal;
  expect(first?.query).toEqual({
    classIds: [`${one}`, `${other}`],
    trimMeaningLess: 'true',
    page: '2',
    limit: '5',
    keyword: '',
  });
  expect(second?.query).toEqual({
    classIds: `${one}`,
    page: '1',
    limit: '10',
    keyword: 'あ&page=9=',
  });
  expect(amount).toBe(nursery.data.kids.filter(({ classId }) => classId === one).length);
});

test('a kid is read in parts, and its memo is written', async () => {
  const kid = findKid();
  const year = 2026;
  await updateKidMemo(kid.id, 'アレルギー');

  expect(await getKidById(kid.id, 1, year)).toMatchObject({
    data: { name: kid.name, memo: 'アレルギー' },
  });
  expect(await getKidById(kid.id, 2, year)).toMatchObject({
    data: { kidEnrollment: { enrollmentDate: kid.enrollmentDate } },
  });
  expect(await getKidById(kid.id, 3, year)).toMatchObject({
    data: { contacts: kid.contacts },
  });
  expect(await getKidById(kid.id, 8, 0)).toMatchObject({
    dayCareList: nursery.data.guidanceRecords.filter(({ kidId }) => kidId === kid.id),
  });
  expect(await getKidFirstParent(kid.id)).toEqual(kid.contacts[0]);
  expect(await getLightKid(kid.id)).toMatchObject({ name: kid.name, gender: kid.gender });
  expect(await getKidTeacherList({ kidId: kid.id, year })).not.toEqual([]);
  expect((await getKidCustomize(301))[0]?.name).toBe('customer1');

  kid.contacts = [];
  expect(await getKidFirstParent(kid.id)).toBeUndefined();
});

test('a kid that is gone is no failure, a broken or refusing service is one', async () => {
  expect(await getKidById(999_999, 1, 2026)).toBeNull();
  nursery.failures.next('GET /api/teaching/v3/kid/:id', { status: 500, body: {} });
  await expect(getKidById(findKid().id, 1, 2026)).rejects.toThrow('500');
  // Not the same as a kid without records.
  const refusal = { success: false, msgKey: 'LOCKED' };
  nursery.failures.next('GET /api/teaching/v3/kid/:id', { status: 200, body: refusal });
  await expect(getKidById(findKid().id, 8, 0)).rejects.toThrow('LOCKED');
});
