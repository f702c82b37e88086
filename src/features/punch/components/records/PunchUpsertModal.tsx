import { StyleSheet } from 'react-native';
import { ButtonPair } from '@/components/Button';
import { Frozen } from '@/components/Frozen';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { useHeld } from '@/core/hooks';
import { i18nKeys } from '@/i18n';
import { toTimes, useCorrectTimes } from '../../mutations';
import type { PunchListRequest, PunchRecordRow } from '../../types';
import { TimeField } from './TimeField';

interface PunchUpsertModalProps {
  showModal: boolean;
  /** Closes the dialog. */
  toggleOverlay: () => void;
  punchKid: PunchRecordRow;
  /** The list in which the kid stands. */
  request: PunchListRequest;
}

/** Corrects the two times of a kid on a day. */
export function PunchUpsertModal({
  showModal,
  toggleOverlay,
  punchKid,
  request,
}: PunchUpsertModalProps) {
  const [times, setTimes] = useHeld(showModal, punchKid.kidId, () => toTimes(punchKid));
  const { mutate: correctTimes, isLoading: isSaving } = useCorrectTimes(toggleOverlay);
  const close = isSaving ? undefined : toggleOverlay;

  return (
    <Overlay isVisible={showModal} onBackdropPress={close} overlayStyle={styles.card}>
      <Text accessibilityRole="header" style={styles.title} variant="title">
        {i18nKeys.QK_UPDATE}
      </Text>
      <Frozen isFrozen={isSaving} style={styles.times}>
        <TimeField
          label={i18nKeys.PUNCH_GO_SCHOOL}
          onChange={(goSchoolPunchTime) => setTimes({ ...times, goSchoolPunchTime })}
          time={times.goSchoolPunchTime}
        />
        <TimeField
          label={i18nKeys.PUNCH_LEAVE_SCHOOL}
          onChange={(leaveSchoolPunchTime) => setTimes({ ...times, leaveSchoolPunchTime })}
          time={times.leaveSchoolPunchTime}
        />
      </Frozen>
      <ButtonPair
        loading={isSaving}
        onCancel={toggleOverlay}
        onOk={() => correctTimes({ row: punchKid, times, request })}
      />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14, width: 260, padding: 16 },
  times: { gap: 14 },
  title: { textAlign: 'center' },
});
