import type { PunchStatusGroups, TeacherDailyPunchRow } from '../../types';

type Status = keyof PunchStatusGroups;

function getStatus(row: TeacherDailyPunchRow): Status | undefined {
  if (row.punchEnd) return 'offWork';
  if (row.punchRestStart && !row.punchRestEnd) return 'rest';
  return row.punchStart ? 'atWork' : undefined;
}

/** Who is at work, resting or gone; whoever has not punched is none of these. */
export function groupPunchStatusType(rows: TeacherDailyPunchRow[] = []): PunchStatusGroups {
  const namesOf = (status: Status) =>
    rows.filter((row) => getStatus(row) === status).map(({ teacherName }) => teacherName);
  return { atWork: namesOf('atWork'), rest: namesOf('rest'), offWork: namesOf('offWork') };
}
