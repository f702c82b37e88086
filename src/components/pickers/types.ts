export type PickerValue = string | number;

/** An entry of a picker. Whatever else the caller puts on it is carried along. */
export interface PickerOption<Value extends PickerValue = PickerValue> {
  /** Unique among the options. */
  value: Value;
  /** A text key or text. */
  label?: string;
  /** Of the label in the list of radio rows, as the font size is. */
  color?: string;
  style?: { fontSize?: number };
  testID?: string;
}
