/*
 * Draws a button for each status that getDecisions allows for an application and sends the pressed
 * one through useUpdateSnapStatus. Cancel asks for confirmation first, the others go at once.
 * While a decision is under way, or the loading list has yet to show it, its button is marked as
 * loading and the others are disabled.
 */
import { StyleSheet, View } from 'react-native';
import { ApplyRecordSnapStatus } from '@/common/constant';
import { useConfirm } from '@/components/alerts';
import { Button, type ButtonProps } from '@/components/Button';
import type { GlyphName } from '@/components/Icon';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { useUpdateSnapStatus } from '../../../mutations';
import { useIsListLoading } from '../../../queries';
import { SnapStatusMapper } from '../../../statuses';
import type { ApplySnapRow } from '../../../types';
import { buildStatusBody, getDecisions } from './statusBody';

interface FooterElementProps {
  item: ApplySnapRow;
  recordId: number;
}

const { Applying, Approve, Reject, Cancel } = ApplyRecordSnapStatus;

/** A glyph in the colour of the stamp that follows. */
const toGlyph = (icon: GlyphName, status: ApplyRecordSnapStatus): ButtonProps => ({
  icon,
  iconProps: { color: SnapStatusMapper[status].stampColor, size: font.size.xl },
  accessibilityLabel: SnapStatusMapper[status].text,
});

/**
 * The Record type demands a face for each status. A face is spread last on its button, so it wins
 * over the props set before it.
 */
const faces: Record<ApplyRecordSnapStatus, ButtonProps> = {
  [Approve]: toGlyph('agree', Approve),
  [Reject]: toGlyph('refuse', Reject),
  [Applying]: { title: i18nKeys.APPLY_MANAGEMENT_APPLY_PROC_UNDO },
  [Cancel]: { title: i18nKeys.APPLY_MANAGEMENT_APPLY_PROC_CANCEL },
};

/** The decisions that a teacher can take about an application. */
export function FooterElement({ item, recordId }: FooterElementProps) {
  const confirm = useConfirm(undefined, i18nKeys.APPLY_MANAGEMENT_APPLY_SNAP_CANCEL_STATUS_MESSAGE);
  const { mutate, isLoading, variables } = useUpdateSnapStatus();
  const isListLoading = useIsListLoading();
  // The list tells of a decision a little later; until then the old buttons would act on what is gone.
  const isOutdated = isListLoading && variables?.snap.snapStatus === item.snapStatus;
  // The variables outlive their request, so they count only while one of the two flags holds.
  // Example: Approve is pressed on a row that is Applying. Once the request is done and the list
  // loads, the row still says Applying like the sent snap, so running stays Approve until the new
  // row arrives.
  const running = isLoading || isOutdated ? variables?.body.status : undefined;
  const decisions = getDecisions(item);

  function decide(status: ApplyRecordSnapStatus) {
    // The snap is the application as it was before the decision; isOutdated later compares its
    // status with that of the row.
    const send = () => mutate({ body: buildStatusBody(item, status, recordId), snap: item });
    if (status === Cancel) confirm(send);
    else send();
  }
  // With a single decision space-around would centre the button, so another style moves it to the
  // end.
  return (
    <View style={[styles.row, decisions.length === 1 && styles.single]}>
      {decisions.map((status) => (
        <Button
          key={status}
          containerStyle={styles.button}
          disabled={running !== undefined && running !== status}
          hideTitleWhenLoading
          loading={running === status}
          onPress={() => decide(status)}
          type="outline"
          {...faces[status]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 10 },
  single: { justifyContent: 'flex-end' },
  button: { width: '30%', minHeight: 40, paddingHorizontal: 4 },
});
