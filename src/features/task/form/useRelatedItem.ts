import { dateFormat } from '@/common/dates';
import { useRecordDetail } from '@/core/records/classRecords';
import { Gender, getKidDisplayName, useLightKid } from '@/core/records/kids';
import { useLeaveDetail } from '@/core/records/leave';
import { weekDayText } from '@/core/texts';
import { i18nKeys, useTranslate } from '@/i18n';
import { useCommentDetail } from '../queries';
import { createRelatedItem } from '../relatedItems';
import type { RelatedItemInfo, RelatedItemSource } from '../types';

const genderTexts = new Map<number | null | undefined, string>([
  [Gender.Male, i18nKeys.TASK_BRIEF_KID_MALE],
  [Gender.Female, i18nKeys.TASK_BRIEF_KID_FEMALE],
  [Gender.Unknown, i18nKeys.TASK_BRIEF_KID_UNKNOWN],
]);

function useLeaveItem(leaveId: number | '' = ''): RelatedItemInfo | undefined {
  const translate = useTranslate();
  const { data: leave } = useLeaveDetail(leaveId || undefined);
  if (!leave) return undefined;
  const kidName = getKidDisplayName(leave.kidName, leave.kidNickName);
  const brief = translate(i18nKeys.TASK_BEHALF_LEAVE_TASK_BRIEF_FORMAT1, { kidName });
  return createRelatedItem(brief, 'leave-detail', { leaveId: leave.id });
}

function useCommentItem(commentId?: number): RelatedItemInfo | undefined {
  const translate = useTranslate();
  const { data: comment } = useCommentDetail(commentId);
  if (!comment) return undefined;
  const kidName = getKidDisplayName(comment.kidName, comment.kidNickName);
  const brief = translate(i18nKeys.TASK_COMMENT_TASK_BRIEF_FORMAT, { kidName });
  return createRelatedItem(brief, 'comment-detail', { commentId: comment.id });
}

function useKidItem(kidId?: number): RelatedItemInfo | undefined {
  const translate = useTranslate();
  const { data: kid } = useLightKid(kidId);
  if (!kid) return undefined;
  const brief = `${kid.name}${translate(genderTexts.get(kid.gender))}`;
  return createRelatedItem(brief, 'kid-Detail', { kidId });
}

function useRecordItem(recordId = 0): RelatedItemInfo | undefined {
  const translate = useTranslate();
  const { recordDetail: record } = useRecordDetail(recordId);
  if (!record) return undefined;
  const { classId, className, clubName, recordDate } = record;
  // The weekday comes last: as part of the pattern, "Mon" would be read as a month.
  const day = recordDate
    ? dateFormat(recordDate, translate(i18nKeys.TASK_BRIEF_CLASS_RECORD_SHARE_TITLE)).replace(
        '{{week}}',
        translate(weekDayText(recordDate, false)),
      )
    : '';
  const names = { a: classId ? className : clubName, b: day };
  const brief = translate(i18nKeys.TASK_BRIEF_CLASS_RECORD_TASK_BRIEF, names);
  return createRelatedItem(brief, 'jpRecord-detail', { recordId });
}

/** The link to the record that a new task is about, as soon as its name is known. */
export function useRelatedItem(source?: RelatedItemSource): RelatedItemInfo | undefined {
  const leave = useLeaveItem(source?.['leave-detail']?.leaveId);
  const comment = useCommentItem(source?.['comment-detail']?.commentId);
  const kid = useKidItem(source?.['kid-Detail']?.kidId);
  const record = useRecordItem(source?.['jpRecord-detail']?.recordId);
  return leave ?? comment ?? kid ?? record;
}
