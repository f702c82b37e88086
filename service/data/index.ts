import { createAccounts } from './accounts.ts';
import { createClasses } from './classes.ts';
import { workYearOf } from './dates.ts';
import { createInstitutions } from './institutions.ts';
import { createKids } from './kids.ts';
import { createRandom } from './random.ts';
import { createTeachers } from './teachers.ts';

/** The nursery on the given day: invented, and the same at every start. */
export function createData(today: Date) {
  const classes = createClasses();
  const teachers = createTeachers(createRandom(1), classes);
  return {
    lastToken: 0,
    expiredTokens: 0,
    institutions: createInstitutions(today),
    ...classes,
    teachers,
    accounts: createAccounts(teachers),
    kids: createKids(createRandom(2), classes, workYearOf(today)),
  };
}

export type NurseryData = ReturnType<typeof createData>;
