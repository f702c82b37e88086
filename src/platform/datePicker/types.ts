interface DateRange {
  mode: 'date' | 'time';
  minimumDate?: Date;
  maximumDate?: Date;
}

export interface DateDialogProps extends DateRange {
  /** What the dialog opens with; later changes are ignored. */
  value: Date;
  /** Called once, with nothing when the user closed the dialog without a choice. */
  onClose: (value?: Date) => void;
  /** Names the dialog for screen readers, where it has no title of its own. */
  label: string;
  okText: string;
  cancelText: string;
}

export interface DateSpinnerProps extends DateRange {
  value: Date;
  onChange: (value: Date) => void;
  locale?: string;
  height?: number;
}

export interface DatePickerControls {
  /** Turns the wheels to a value, or closes the dialog with it; without one cancels the dialog. */
  choose(value?: Date): void;
}
