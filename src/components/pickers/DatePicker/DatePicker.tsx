import { isIos } from '@/core/appInfo';
import { i18nKeys, useTranslate } from '@/i18n';
import { DateDialog } from '@/platform/datePicker';
import { SpinnerSheet } from './SpinnerSheet';

export interface DatePickerProps {
  /** The caller shows the picker, and hides it when it answers. */
  show: boolean;
  /** Read when the picker opens. */
  initValue: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  mode: 'date' | 'time';
  /** Called with the choice, which never lies outside the bounds. */
  onOk: (date: Date) => void;
  onCancel: () => void;
}

export function DatePicker({ onOk, ...props }: DatePickerProps) {
  const { show, initValue, minimumDate, maximumDate, mode, onCancel } = props;
  const translate = useTranslate();

  function confirm(date: Date) {
    if (minimumDate && date < minimumDate) onOk(minimumDate);
    else if (maximumDate && date > maximumDate) onOk(maximumDate);
    else onOk(date);
  }
  if (isIos) return <SpinnerSheet {...props} onOk={confirm} />;
  return (
    show && (
      <DateDialog
        label={translate(mode === 'date' ? i18nKeys.QK_CHOOSE_DATE : i18nKeys.QK_CHOOSE_TIME)}
        cancelText={translate(i18nKeys.QK_CANCEL)}
        maximumDate={maximumDate}
        minimumDate={minimumDate}
        mode={mode}
        okText={translate(i18nKeys.QK_OK)}
        onClose={(date) => (date ? confirm(date) : onCancel())}
        value={initValue}
      />
    )
  );
}
