import type { DaycareModel } from '../types';

/**
 * A record as its form holds it: what belongs together is one member, which is changed as a whole. Else a name
 * could get the seal of somebody whom a colleague has entered meanwhile.
 */
export const toDraft = ({
  schoolDayCount,
  attendanceCount,
  absenceCount,
  principal,
  principalChopUrl,
  isPrintPrincipalChop,
  gradeLeader,
  gradeLeaderChopUrl,
  isPrintGradeLeaderChop,
  deputy,
  deputyChopUrl,
  isPrintDeputyChop,
  ...rest
}: DaycareModel) => ({
  ...rest,
  days: { schoolDayCount, attendanceCount, absenceCount },
  principalSeal: { principal, principalChopUrl, isPrintPrincipalChop },
  gradeLeaderSeal: { gradeLeader, gradeLeaderChopUrl, isPrintGradeLeaderChop },
  deputySeal: { deputy, deputyChopUrl, isPrintDeputyChop },
});

export type RecordDraft = ReturnType<typeof toDraft>;

export const toModel = ({
  days,
  principalSeal,
  gradeLeaderSeal,
  deputySeal,
  ...rest
}: RecordDraft): DaycareModel => ({
  ...rest,
  ...days,
  ...principalSeal,
  ...gradeLeaderSeal,
  ...deputySeal,
});
