/*
 * Offers one button that approves all waiting day applications of a list in a single request,
 * after a question that gives the number and the names of the kids.
 */
import { StyleSheet } from 'react-native';
import { ApplyRecordSnapStatus } from '@/common/constant';
import { useConfirm } from '@/components/alerts';
import { Button } from '@/components/Button';
import { i18nKeys, useTranslate } from '@/i18n';
import { useUpdateSnapStatus } from '../../../mutations';
import { useApplyPermission } from '../../../queries';
import type { ApplySnapRow } from '../../../types';
import { buildStatusBody } from './statusBody';

interface ApproveAllProps {
  /** The applications that are listed. */
  snapList: readonly ApplySnapRow[];
  recordId: number;
}

const { Applying, Approve } = ApplyRecordSnapStatus;

/** Approves whatever waits in the list; a single application has its own button. */
export function ApproveAll({ snapList, recordId }: ApproveAllProps) {
  const translate = useTranslate();
  const { canApply } = useApplyPermission();
  const { mutate, isLoading } = useUpdateSnapStatus();
  // The same condition under which getDecisions offers Approve for a single application.
  const waiting = snapList.filter(
    ({ isDaySnap, snapStatus }) => isDaySnap && snapStatus === Applying,
  );
  const [snap, ...others] = waiting;
  const title = translate(i18nKeys.TEACHER_APPLY_MANAGE_BTN_APPROVAL_ALL);
  const count = `${waiting.length}${translate(i18nKeys.QK_STATISTICS_PERSON).trim()}`;
  const names = waiting.map(({ kidName }) => kidName).join('、');
  const confirm = useConfirm(`${title}(${count})`, names);
  // This exit has to stay below the hooks, which React needs in the same order at each render.
  if (!canApply || !snap || others.length === 0) return null;

  // The body is built for the first application, and its snapIdList of one id is then replaced by
  // the ids of all that wait, so the spread must come first.
  const body = {
    ...buildStatusBody(snap, Approve, recordId),
    snapIdList: waiting.map(({ id }) => id),
  };
  return (
    <Button
      containerStyle={styles.button}
      loading={isLoading}
      onPress={() => confirm(() => mutate({ body, snap, others }))}
      title={title}
      type="outline"
    />
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 40, marginBottom: 8, paddingHorizontal: 16 },
});
