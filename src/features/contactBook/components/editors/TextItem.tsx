import { TextArea } from '@/components/TextArea';
import { i18nKeys } from '@/i18n';
import type { TextEntry } from '../../types';
import { ItemWrapper } from './ItemWrapper';
import type { ItemEditorProps } from './types';

const MAX_LENGTH = 600;

export const TextItem = ({ value, onChange, ...frame }: ItemEditorProps<TextEntry>) => (
  <ItemWrapper {...frame}>
    <TextArea
      maxLength={MAX_LENGTH}
      minHeight={82}
      onChangeText={(text) => onChange(text === '' ? [] : [{ value: text }])}
      placeholder={i18nKeys.CONTACT_BOOK_INPUT_PLACEHOLDER}
      value={value[0]?.value ?? ''}
    />
  </ItemWrapper>
);
