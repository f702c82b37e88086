import { StyleSheet } from 'react-native';
import { fieldRowStyle } from '@/components/Card';
import {
  Picker,
  PickerLabel,
  type PickerOption,
  type PickerValue,
} from '@/components/pickers/Picker';

interface ReceiverKindProps<Kind extends PickerValue> {
  /** A text key. */
  title: string;
  kinds: readonly PickerOption<Kind>[];
  kind: Kind;
  onChange: (kind: Kind) => void;
}

/** The row above the choice of receivers: whether they are whole groups or single people. */
export const ReceiverKind = <Kind extends PickerValue>({
  title,
  kinds,
  kind,
  onChange,
}: ReceiverKindProps<Kind>) => (
  <Picker
    customLabelComponent={
      <PickerLabel
        style={styles.row}
        title={title}
        valueText={kinds.find(({ value }) => value === kind)?.label}
      />
    }
    onOk={(chosen) => {
      if (chosen !== undefined) onChange(chosen);
    }}
    options={kinds}
    selectedValue={kind}
  />
);

const styles = StyleSheet.create({
  row: { minHeight: 48, paddingHorizontal: 15, borderTopWidth: 0, borderBottomWidth: 0 },
  chooser: { ...fieldRowStyle, paddingHorizontal: 0, paddingRight: 15, borderBottomWidth: 0 },
});

/** The row below, which chooses the receivers themselves. */
export const receiverRowStyle = styles.chooser;
