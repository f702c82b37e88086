import {
  DAYCARE_INPUT_TYPE_LABEL_MAP,
  getFieldOf,
  getTextLimit,
  type TextType,
} from '../../inputs';
import type { DaycareModel } from '../../types';
import { VoiceInput } from './VoiceInput';

interface TextFieldsProps {
  types: readonly TextType[];
  model: DaycareModel;
  onChange: (members: Partial<DaycareModel>) => void;
  /** Offers ready texts for a field. */
  onSelect: (type: TextType) => void;
  onChangeInsertIndex: (type: TextType, index: number) => void;
}

/** Texts of the record for which there are templates. */
export const TextFields = ({
  types,
  model,
  onChange,
  onSelect,
  onChangeInsertIndex,
}: TextFieldsProps) =>
  types.map((type) => (
    <VoiceInput
      key={type}
      label={DAYCARE_INPUT_TYPE_LABEL_MAP[type]}
      maxLength={getTextLimit(type)}
      onBtnPress={() => onSelect(type)}
      onChangeInsertIndex={(index) => onChangeInsertIndex(type, index)}
      onChangeText={(text) => onChange({ [getFieldOf(type)]: text })}
      text={model[getFieldOf(type)]}
    />
  ));
