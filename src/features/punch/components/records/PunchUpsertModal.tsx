import { StyleSheet } from 'react-native';
import { getDateStr } from '@/common/dates';
import { ButtonPair } from '@/components/Button';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { useHeld } from '@/core/hooks';
import { i18nKeys } from '@/i18n';
import { useUpsertPunch } from '../../mutations';
import type { PunchRecordRow } from '../../types';
import { type Time, TimeField } from './TimeField';

interface PunchUpsertModalProps {
  showModal: boolean;
  /** Closes the dialog. */
  toggleOverlay: () => void;
  punchKid: PunchRecordRow;
  selectWeekDate: Date;
}

function toTime(text: string | null | undefined): Time {
  const [hour = '', minute = ''] = (text ?? '').split(':');
  return { hour, minute };
}
const toText = ({ hour, minute }: Time) => (hour ? `${hour}:${minute}` : '');

/** Corrects the two times of a kid on a day. */
export function PunchUpsertModal({
  showModal,
  toggleOverlay,
  punchKid,
  selectWeekDate,
}: PunchUpsertModalProps) {
  const { kidId, name, goSchoolPunchTime, leaveSchoolPunchTime } = punchKid;
  const { mutate } = useUpsertPunch();
  const [times, setTimes] = useHeld(showModal, kidId, () => ({
    arrival: toTime(goSchoolPunchTime),
    departure: toTime(leaveSchoolPunchTime),
  }));

  function save() {
    toggleOverlay();
    const body = {
      kidId,
      date: getDateStr(selectWeekDate),
      goSchoolPunchTime: toText(times.arrival),
      leaveSchoolPunchTime: toText(times.departure),
    };
    mutate({ body, kidName: name });
  }
  return (
    <Overlay isVisible={showModal} onBackdropPress={toggleOverlay} overlayStyle={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {i18nKeys.QK_UPDATE}
      </Text>
      <TimeField
        label={i18nKeys.PUNCH_GO_SCHOOL}
        onChange={(arrival) => setTimes((held) => ({ ...held, arrival }))}
        time={times.arrival}
      />
      <TimeField
        label={i18nKeys.PUNCH_LEAVE_SCHOOL}
        onChange={(departure) => setTimes((held) => ({ ...held, departure }))}
        time={times.departure}
      />
      <ButtonPair onCancel={toggleOverlay} onOk={save} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14, width: 260, padding: 16 },
  title: { fontSize: font.size.l, fontWeight: font.weight.bold, textAlign: 'center' },
});
