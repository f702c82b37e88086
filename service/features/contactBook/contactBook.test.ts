/*
 * Follows one scheduled page of the contact book through its hour, using the service's own
 * requests. The clock is the variable now, which the nursery reads through a function, so
 * assigning to it moves time on without waiting. The same page is looked up before and after.
 */
import { createNursery } from '../../nursery.ts';
import { createVisitor } from '../../visitor.ts';

const path = '/api/teaching/v4/contact-book/zt';

test('a page that waits for its hour is published when that has come, and by nobody else', async () => {
  // Months count from 0, so 5 is June, matching the date text searched for below.
  let now = new Date(2026, 5, 10, 8, 30);
  const { nursery, send, signIn } = createVisitor(
    createNursery({ now: () => now, print: () => {} }),
  );
  await signIn('principal');
  const page = nursery.data.contactBookPages.find(
    ({ date, isDraft, publicTime }) => date === '2026-06-10' && isDraft && publicTime,
  );
  if (!page) throw new Error('No page waits.');
  const classIds = nursery.data.kids.flatMap(({ id, classId }) =>
    id === page.kidId && classId ? [classId] : [],
  );
  const isListed = async (status: number) => {
    const body = { day: page.date, classIds, status };
    const reply = await send('POST', `${path}/record/teacher/list/v2`, body);
    const rows: { kid: { id: number } }[] = reply.body.data;
    return rows.some(({ kid }) => kid.id === page.kidId);
  };
  // Status 2 lists drafts and 3 published pages. No request has touched the page between the two
  // checks.
  expect([await isListed(2), await isListed(3)]).toEqual([true, false]);
  now = new Date(2026, 5, 10, 17, 1);
  expect([await isListed(2), await isListed(3)]).toEqual([false, true]);
  const hasChanged = { success: false, msgKey: 'CONTACT_BOOK_RECORD_STATUS_HAS_CHANGED' };
  // Publishing demands a draft, which the page no longer is.
  const late = await send('POST', `${path}/publish`, { recordIds: [page.id], isPublic: true });
  expect(late.body).toEqual(hasChanged);

  const { id, kidId, date, type, items, publicTime } = page;
  const saveAs = async (schedule: { isPublic: boolean; publicTime?: string | null }) => {
    const body = { id, kidId, day: date, type, items, ...schedule };
    return (await send('PUT', `${path}/record/v2`, body)).body;
  };
  // Saving as a draft fails for the same reason, while sending the publicTime that has passed
  // shows that the caller knows the page is public.
  expect(await saveAs({ isPublic: false })).toEqual(hasChanged);
  expect(await saveAs({ isPublic: true, publicTime })).toEqual({ success: true });
});
