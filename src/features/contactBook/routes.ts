import type { ContactBookRecordType } from '@/common/constant/contactBook';
import { lazyScreen } from '@/components/lazyScreen';
import type { RouteEntry } from '@/core/navigation';
import type { ContactBookKid, ContactBookListRow, ContactBookRecord } from './types';

/** A new record of a kid and day ("yyyy-MM-dd"), or one that exists. */
type UpsertParams =
  | { action: 'create'; kid: ContactBookKid; day: string }
  | { action: 'edit'; kid: ContactBookKid; record: ContactBookRecord };

declare module '@/core/navigation' {
  interface Routes {
    contactBook: undefined;
    /** What parents or teachers wrote about a kid on a day ("yyyy-MM-dd"). */
    contactBookDetail: { kidId: number; type: ContactBookRecordType; day: string };
    contactBookUpsert: UpsertParams;
    /** Publishes drafts of one day ("yyyy-MM-dd") together; each row has a record. */
    contactBookBatchPublic: { kidRecords: ContactBookListRow[]; day: string };
  }
}

export const ContactBookDetail = lazyScreen(() =>
  import('./screens/ContactBookDetail').then(({ ContactBookDetail }) => ContactBookDetail),
);
export const ContactBookUpsert = lazyScreen(() =>
  import('./screens/ContactBookUpsert').then(({ ContactBookUpsert }) => ContactBookUpsert),
);

export const ContactBookRoutes: RouteEntry[] = [
  {
    name: 'contactBook',
    component: lazyScreen(() =>
      import('./screens/ContactBook').then(({ ContactBook }) => ContactBook),
    ),
  },
  { name: 'contactBookDetail', component: ContactBookDetail },
  { name: 'contactBookUpsert', component: ContactBookUpsert },
  {
    name: 'contactBookBatchPublic',
    component: lazyScreen(() =>
      import('./screens/ContactBookBatchPublic').then(
        ({ ContactBookBatchPublic }) => ContactBookBatchPublic,
      ),
    ),
  },
];
