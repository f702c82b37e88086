import { createAccounts } from './accounts.ts';
import { createClasses, type Size } from './classes.ts';
import { workYearOf } from './dates.ts';
import { createInstitutions } from './institutions.ts';
import { createKids } from './kids.ts';
import { createRandom, type Random } from './random.ts';
import { createTeachers, createTeams } from './teachers.ts';

/** The records that many features share: who belongs to which institution, and where. */
export function createShared(today: Date, size: Size) {
  const classes = createClasses(size);
  const teachers = createTeachers(createRandom('teachers'), classes);
  return {
    size,
    lastToken: 0,
    expiredTokens: 0,
    institutions: createInstitutions(today),
    ...classes,
    kids: createKids(createRandom('kids'), classes, workYearOf(today)),
    teachers,
    teams: createTeams(teachers),
    accounts: createAccounts(teachers),
  };
}

/** What the records of a feature are made from. */
export interface Start extends ReturnType<typeof createShared> {
  today: Date;
  /** Numbers of the list's own, so that a change in one list leaves the others as they are. */
  random: Random;
}
