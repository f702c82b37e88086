import { ContactBookItemType } from '@/common/constant/contactBook';
import { isSame } from '@/common/isSame';
import type { TextMerger } from '@/common/mergeTexts';
import { Refusal } from '@/core/http';
import { addContactBookRecord, getContactBookDetail, updateContactBookRecord } from './api';
import { castItemValue } from './rules/items';
import { buildSaveBody, type Schedule, toPageDraft } from './rules/upsert';
import type {
  ContactBookItem,
  ContactBookKid,
  ContactBookRecord,
  ContactBookRecordSave,
  ItemValueMap,
  PageDraft,
  TextEntry,
} from './types';

export interface PageSave {
  kid: ContactBookKid;
  /** "yyyy-MM-dd" */
  day: string;
  /** What is edited; without it the page is new. */
  record?: ContactBookRecord;
  /** As typed, what of it differs from the record, and what that began from. */
  draft: PageDraft;
  changes: Partial<PageDraft>;
  opened: PageDraft;
  /** Those of the grade. */
  items: readonly ContactBookItem[];
  schedule: Schedule;
}

const findPages = async ({ kid, day }: PageSave) =>
  (await getContactBookDetail(kid.id, day))?.records ?? [];

const getText = (values: ItemValueMap, id: number) =>
  castItemValue<TextEntry>(values[id] ?? [])[0]?.value ?? '';

/** The texts that were changed here, with what a colleague has added to them meanwhile. */
function mergePageTexts(
  { items, changes, opened }: PageSave,
  saved: PageDraft,
  { merge }: TextMerger,
): ItemValueMap {
  const texts = items.filter(({ id, type }) => type === ContactBookItemType.Text && id in changes);
  return Object.fromEntries(
    texts.map(({ id }) => {
      const value = merge(
        getText(saved, id),
        getText(opened, id),
        getText(changes, id),
        String(id),
      );
      return [id, value === '' ? [] : [{ value }]];
    }),
  );
}

/** Others write the same page: only what was changed here goes over its newest state. */
export async function updatePage(page: PageSave, merger: TextMerger) {
  const { kid, day, record, changes, items, schedule } = page;
  const newest = (await findPages(page)).find(({ recordId }) => recordId === record?.recordId);
  if (!newest?.recordId) throw new Refusal({ msgKey: 'CONTACT_BOOK_RECORD_NOT_FOUND' });
  // What was written for a draft must not reach the parents unseen.
  if (!newest.isDraft !== !record?.isDraft)
    throw new Refusal({ msgKey: 'CONTACT_BOOK_RECORD_STATUS_HAS_CHANGED' });
  const saved = toPageDraft(newest, schedule);
  const merged = { ...saved, ...changes, ...mergePageTexts(page, saved, merger) };
  const { isPublic, publicTime } = newest.isDraft ? merged : saved;
  await updateContactBookRecord(
    buildSaveBody(
      { id: newest.recordId, kidId: kid.id, day },
      { ...merged, isPublic, publicTime },
      items,
    ),
  );
}

/** `unanswered` is what was sent from here before: one of them may be the page that exists by now. */
export async function addPage(page: PageSave, unanswered: ContactBookRecordSave[]) {
  const body = buildSaveBody({ kidId: page.kid.id, day: page.day }, page.draft, page.items);
  const pages = unanswered.length > 0 ? await findPages(page) : [];
  const own = pages.find(
    ({ type, items }) => type === body.type && unanswered.some((sent) => isSame(sent.items, items)),
  );
  unanswered.push(body);
  if (own?.recordId) await updateContactBookRecord({ id: own.recordId, ...body });
  else await addContactBookRecord(body);
}
