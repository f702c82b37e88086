import { useHeld } from '@/core/hooks';
import { useTranslate } from '@/i18n';
import { PickerModal } from '../PickerWrapper';
import type { PickerOption, PickerValue } from '../types';
import type { WheelProps } from './Wheel';
import { WheelPickerCore } from './WheelPickerCore';

export interface WheelPickerModalProps<Option extends PickerOption> {
  title?: string;
  /** Their labels show as they are. */
  options: readonly Option[];
  /** The caller's: the dialog never hides itself. */
  visible: boolean;
  /** What the wheel starts from at each opening; the first option, when it is none of them. */
  value?: PickerValue | null;
  onOk?: (option: Option) => void;
  onCancel?: () => void;
  wheelPickerCoreProps?: Partial<WheelProps>;
}

export function WheelPickerModal<Option extends PickerOption>({
  title,
  options,
  visible,
  value,
  onOk,
  onCancel = () => {},
  wheelPickerCoreProps,
}: WheelPickerModalProps<Option>) {
  const translate = useTranslate();
  const [heldValue, setHeldValue] = useHeld(visible, value, () => value);
  const held = options.find((option) => option.value === heldValue) ?? options[0];
  return (
    <PickerModal
      modalTitle={title}
      onCancel={onCancel}
      // An empty list has nothing to hand over.
      onOk={() => (held ? onOk?.(held) : onCancel())}
      visible={visible}
    >
      <WheelPickerCore
        accessibilityLabel={translate(title)}
        data={options}
        onValueChanged={({ item }) => setHeldValue(item.value)}
        value={held?.value}
        {...wheelPickerCoreProps}
      />
    </PickerModal>
  );
}
