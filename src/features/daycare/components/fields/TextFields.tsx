import { TEXT_FIELDS } from '../../inputs';
import type { DaycareModel, InputType } from '../../types';
import { VoiceInput } from './VoiceInput';

type TextInputType = Exclude<InputType, 0>;

interface TextFieldsProps {
  types: readonly TextInputType[];
  model: DaycareModel;
  onChange: (members: Partial<DaycareModel>) => void;
  /** Offers ready texts for a field. */
  onSelect: (inputType: TextInputType) => void;
  onChangeInsertIndex: (inputType: TextInputType, index: number) => void;
}

/** Texts of the record for which there are templates. */
export const TextFields = ({
  types,
  model,
  onChange,
  onSelect,
  onChangeInsertIndex,
}: TextFieldsProps) =>
  types.map((inputType) => {
    const { field, label, maxLength } = TEXT_FIELDS[inputType];
    return (
      <VoiceInput
        key={inputType}
        label={label}
        maxLength={maxLength}
        onBtnPress={() => onSelect(inputType)}
        onChangeInsertIndex={(index) => onChangeInsertIndex(inputType, index)}
        onChangeText={(text) => onChange({ [field]: text })}
        text={model[field]}
      />
    );
  });
