import type { CocCount, CocCountEntry } from '@/core/unread';

/** The classes and clubs in which something waits that the teacher can open from Home. */
export function getUnhandledRows(
  cocCount: CocCount | undefined,
  homeMenuNames: readonly string[],
): CocCountEntry[] {
  if (!cocCount) return [];
  const hasLeave = homeMenuNames.includes('leave');
  const hasComment = homeMenuNames.includes('comment');
  const { all, classes, clubs, noClassClubGroup } = cocCount;
  const rows = [all, ...classes, ...clubs, noClassClubGroup]
    .map((row) => ({
      ...row,
      leaveCount: hasLeave ? row.leaveCount : 0,
      commentCount: hasComment ? row.commentCount : 0,
    }))
    .filter(({ leaveCount, commentCount }) => leaveCount || commentCount);
  // The sum of a single group would only repeat it.
  return rows.length > 2 ? rows : rows.slice(1);
}
