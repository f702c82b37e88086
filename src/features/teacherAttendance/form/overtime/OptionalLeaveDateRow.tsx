import { DateRow, type DateRowProps } from '../rows';
import { OptionalRow, type OptionalRowProps, styles } from './OptionalRow';

type OptionalLeaveDateRowProps = Omit<DateRowProps, 'label' | 'containerStyle'> &
  Omit<OptionalRowProps, 'children'>;

/** The day that is free instead of a worked holiday, where it is wanted. */
export function OptionalLeaveDateRow({
  useValue,
  onUseValueChange,
  ...props
}: OptionalLeaveDateRowProps) {
  const { label, tips, required, ...day } = props;
  if (required) return <DateRow {...props} />;
  return (
    <OptionalRow
      disabled={day.disabled}
      label={label}
      onUseValueChange={onUseValueChange}
      tips={tips}
      useValue={useValue}
    >
      <DateRow {...day} containerStyle={styles.indent} />
    </OptionalRow>
  );
}
