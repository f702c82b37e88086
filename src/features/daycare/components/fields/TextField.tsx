import {
  DAYCARE_INPUT_TYPE_LABEL_MAP,
  getFieldOf,
  getTextLimit,
  type TextType,
} from '../../inputs';
import type { DaycareModel } from '../../types';
import { VoiceInput } from './VoiceInput';

interface TextFieldProps {
  type: TextType;
  model: DaycareModel;
  onChange: (members: Partial<DaycareModel>) => void;
  /** Offers ready texts for the field. */
  onSelect: (type: TextType) => void;
  onChangeInsertIndex: (type: TextType, index: number) => void;
}

/** A text of the record for which there are templates. */
export const TextField = ({
  type,
  model,
  onChange,
  onSelect,
  onChangeInsertIndex,
}: TextFieldProps) => (
  <VoiceInput
    label={DAYCARE_INPUT_TYPE_LABEL_MAP[type]}
    maxLength={getTextLimit(type)}
    onBtnPress={() => onSelect(type)}
    onChangeInsertIndex={(index) => onChangeInsertIndex(type, index)}
    onChangeText={(text) => onChange({ [getFieldOf(type)]: text })}
    text={model[getFieldOf(type)]}
  />
);
