/*
 * Edits an item's free text, held as a list of at most one entry.
 */
import { FieldRow } from '@/components/Card';
import { TextArea } from '@/components/TextArea';
import { i18nKeys } from '@/i18n';
import type { TextEntry } from '../../types';
import type { ItemEditorProps } from './types';

const MAX_LENGTH = 600;

/**
 * Clearing the field reports an empty list, not an entry with empty text; spaces alone still count
 * as an entry.
 */
export const TextItem = ({ title, value, onChange, ...row }: ItemEditorProps<TextEntry>) => (
  <FieldRow {...row} isBelow label={title}>
    <TextArea
      maxLength={MAX_LENGTH}
      minHeight={82}
      onChangeText={(text) => onChange(text === '' ? [] : [{ value: text }])}
      placeholder={i18nKeys.CONTACT_BOOK_INPUT_PLACEHOLDER}
      value={value[0]?.value ?? ''}
    />
  </FieldRow>
);
