import { StyleSheet } from 'react-native';
import { parseTimeString } from '@/common/dates';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useHeld } from '@/core/hooks';
import { timeFormat } from '@/core/texts';
import { i18nKeys } from '@/i18n';
import { PickerDialog } from './PickerWrapper/PickerDialog';
import { type PickedTime, WheelTimePickerCore } from './WheelTimePicker';

/** Both as "HH:mm". */
export interface TimeRange {
  startTime: string;
  endTime: string;
}

export interface TimeRangePickerProps {
  itemName?: string;
  /** The caller's: the dialog never hides itself. */
  visible: boolean;
  /** What the wheels start from at each opening; the present time where there is none. */
  initialValue?: Partial<TimeRange>;
  startTimeLabel?: string;
  endTimeLabel?: string;
  /** The end may lie before the start. */
  onOk: (range: TimeRange) => void;
  onCancel?: () => void;
}

const useHeldTime = (visible: boolean, text?: string) =>
  useHeld<PickedTime>(visible, text, () => parseTimeString(text, { defaultValue: 'now' }));

const toText = ({ hour, minute }: PickedTime) => timeFormat(hour, minute);

export function TimeRangePicker({
  itemName,
  visible,
  initialValue,
  startTimeLabel = i18nKeys.CONTACT_BOOK_RECORD_START_TIME,
  endTimeLabel = i18nKeys.CONTACT_BOOK_RECORD_END_TIME,
  onOk,
  onCancel = () => {},
}: TimeRangePickerProps) {
  const [start, setStart] = useHeldTime(visible, initialValue?.startTime);
  const [end, setEnd] = useHeldTime(visible, initialValue?.endTime);
  return (
    <PickerDialog
      onCancel={onCancel}
      onOk={() => onOk({ startTime: toText(start), endTime: toText(end) })}
      title={itemName}
      visible={visible}
    >
      <Text style={styles.label}>{startTimeLabel}</Text>
      <WheelTimePickerCore
        containerStyle={styles.wheels}
        minuteStep={5}
        onChange={setStart}
        time={start}
      />
      <Text style={[styles.label, styles.nextLabel]}>{endTimeLabel}</Text>
      <WheelTimePickerCore
        containerStyle={styles.wheels}
        minuteStep={5}
        onChange={setEnd}
        time={end}
      />
    </PickerDialog>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 10, fontSize: font.size.m, color: colors.text.third },
  nextLabel: { marginTop: 16 },
  wheels: { borderRadius: 10, backgroundColor: colors.background.secondary },
});
