import type { StoredBlob } from '../storage.ts';
import { createAccounts, type Letter } from './accounts.ts';
import { createAlbum } from './album.ts';
import { createClasses } from './classes.ts';
import { createClassRecords } from './classRecords.ts';
import { createComments } from './comments.ts';
import { workYearOf } from './dates.ts';
import { createEvents } from './events.ts';
import { createFileBox } from './fileBox.ts';
import { createHolidays } from './holidays.ts';
import { createInstitutions, createPrincipals } from './institutions.ts';
import { createKids } from './kids.ts';
import { createLeaves } from './leaves.ts';
import { announcement, createMessages } from './messages.ts';
import { createRandom } from './random.ts';
import { createTeachers, createTeams } from './teachers.ts';

/** The nursery on the given day: invented, and the same at every start. */
export function createData(today: Date) {
  // A seed for each kind of record, so that a change in one leaves the others as they are.
  const classes = createClasses();
  const teachers = createTeachers(createRandom(1), classes);
  const kids = createKids(createRandom(2), classes, workYearOf(today));
  const institutions = createInstitutions(today);
  return {
    lastToken: 0,
    expiredTokens: 0,
    institutions,
    principals: createPrincipals(institutions, teachers),
    ...classes,
    teachers,
    teams: createTeams(teachers),
    accounts: createAccounts(teachers),
    letters: [] as Letter[],
    kids,
    leaves: createLeaves(createRandom(3), today, kids, teachers),
    comments: createComments(createRandom(4), today, kids, teachers),
    classRecords: createClassRecords(createRandom(5), today, classes, institutions, teachers),
    events: createEvents(createRandom(6), today, classes, teachers),
    album: createAlbum(createRandom(7), today, institutions),
    fileBox: createFileBox(createRandom(8), today, institutions, teachers),
    /** What the app has stored, by account, container and name. */
    blobs: {} as Record<string, StoredBlob | undefined>,
    holidays: createHolidays(today),
    messages: createMessages(
      today,
      teachers.map(({ id }) => id),
    ),
    announcement: { ...announcement },
    /** Push tokens that devices have reported, with the address of their owner. */
    pushTokens: [] as { token: string; email: string }[],
    /** The JSON texts that teachers stored, by "teacher id/key". */
    teacherOptions: {} as Record<string, string | undefined>,
    /** By teacher id: which categories come without sound. */
    mutes: {} as Record<number, Record<string, number | undefined> | undefined>,
    tasks: teachers.map(({ id }) => ({ id: `task-${id}`, unreadBy: [id] })),
    staffApplications: teachers.slice(8, 11).map(({ id, institutionId }) => {
      return { id: id * 10, institutionId, teacherId: id, admitStatus: 0 };
    }),
  };
}

export type NurseryData = ReturnType<typeof createData>;
