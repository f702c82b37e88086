/*
 * Asks for one option and, if wanted, a time, and hands both over as one entry on OK. The wheels
 * write to picked and time, which stay local until confirm builds the entry from them. Cancelling
 * passes nothing on.
 */
import { StyleSheet, View, type TextStyle } from 'react-native';
import { parseTimeString } from '@/common/dates';
import { PickerDialog } from '@/components/pickers/PickerWrapper';
import { type PickerOption, WheelPickerCore } from '@/components/pickers/WheelPicker';
import { type PickedTime, WheelTimePickerCore } from '@/components/pickers/WheelTimePicker';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useHeld } from '@/core/hooks';
import { timeFormat } from '@/core/texts';
import { i18nKeys } from '@/i18n';
import type { TextEntry } from '../../types';

interface SingleChoicePickerProps {
  itemName: string;
  visible: boolean;
  options: readonly PickerOption<string>[];
  /**
   * Besides colouring the text, its presence switches the wheel to custom rows with a height of
   * their own.
   */
  optionStyle?: (value: string) => TextStyle | undefined;
  initialValue?: TextEntry;
  onOk: (entry: TextEntry) => void;
  onCancel: () => void;
  showRecordTime?: boolean;
}

const MINUTE_STEP = 5;
/**
 * Used only with optionStyle. The options box is 180 high and clips, so a little under four such
 * rows are in view.
 */
const STYLED_ROW_HEIGHT = 48;

/** The dialog for one entry: a wheel of options, and where it is wanted the time of the observation. */
export function SingleChoicePicker({
  itemName,
  visible,
  options,
  optionStyle,
  initialValue,
  onOk,
  onCancel,
  showRecordTime = false,
}: SingleChoicePickerProps) {
  const [picked, setPicked] = useHeld(visible, initialValue?.value, () => initialValue?.value);
  // An entry that has no time yet asks the parser for the present one as its default.
  const [time, setTime] = useHeld<PickedTime>(visible, initialValue?.recordTime, () =>
    parseTimeString(initialValue?.recordTime, { defaultValue: 'now' }),
  );
  // Falls back to the first option when nothing is picked or the stored value is no longer
  // offered. With options A and B and a stored C, the wheel stands at A, and OK returns A without
  // the wheel being turned. It is undefined only when there are no options.
  const option = options.find(({ value }) => value === picked) ?? options[0];

  // With no options there is nothing to hand over, so OK counts as a cancel. recordTime is left
  // out of the entry when the time wheel is not shown.
  function confirm() {
    if (!option) onCancel();
    else if (!showRecordTime) onOk({ value: option.value });
    else onOk({ value: option.value, recordTime: timeFormat(time.hour, time.minute) });
  }
  // When the time wheel is shown it comes first and gives the dialog its title, so itemName moves
  // down to head the options.
  return (
    <PickerDialog
      onCancel={onCancel}
      onOk={confirm}
      title={showRecordTime ? i18nKeys.CONTACT_BOOK_RECORD_TIME : itemName}
      visible={visible}
    >
      {showRecordTime && (
        <>
          <WheelTimePickerCore
            containerStyle={styles.ground}
            minuteStep={MINUTE_STEP}
            onChange={setTime}
            time={time}
          />
          <Text accessibilityRole="header" style={styles.title} variant="title">
            {itemName}
          </Text>
        </>
      )}
      <View style={[styles.ground, styles.options]}>
        <WheelPickerCore
          accessibilityLabel={itemName}
          data={options}
          onValueChanged={({ item }) => setPicked(String(item.value))}
          renderItem={
            optionStyle &&
            (({ item }) => (
              <Text numberOfLines={1} style={[styles.option, optionStyle(String(item.value))]}>
                {item.label}
              </Text>
            ))
          }
          rowHeight={optionStyle && STYLED_ROW_HEIGHT}
          value={option?.value}
          width={200}
        />
      </View>
    </PickerDialog>
  );
}

const styles = StyleSheet.create({
  ground: { marginBottom: 16, borderRadius: 10, backgroundColor: colors.background.secondary },
  title: { marginBottom: 10 },
  options: { alignItems: 'center', justifyContent: 'center', height: 180, overflow: 'hidden' },
  option: { fontWeight: font.weight.bold, textAlign: 'center' },
});
