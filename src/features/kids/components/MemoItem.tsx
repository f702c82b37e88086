import { Button } from '@/components/Button';
import type { useTextEditor } from '@/components/form';
import { EditableText } from '@/components/TextArea';
import { i18nKeys } from '@/i18n';
import { MAX_MEMO_LENGTH, type useUpdateKidMemo } from '../mutations';
import type { KidDetailRecord } from '../types';

interface MemoItemProps {
  kid: KidDetailRecord;
  canEdit: boolean;
  editor: ReturnType<typeof useTextEditor>;
  save: ReturnType<typeof useUpdateKidMemo>;
}

/** What the staff note for each other. */
export function MemoItem({ kid, canEdit, editor, save }: MemoItemProps) {
  return (
    <EditableText
      button={
        !editor.isEditing && (
          <Button
            disabled={!canEdit}
            icon="zt-edit2"
            onPress={editor.open}
            title={i18nKeys.QK_BUTTON_EDIT}
            type="outline"
          />
        )
      }
      draft={editor.text}
      isEditing={editor.isEditing && canEdit}
      isSaving={save.isLoading}
      label={i18nKeys.QK_COMMON_MEMO}
      maxHeight={300}
      maxLength={MAX_MEMO_LENGTH}
      minHeight={100}
      onCancel={editor.close}
      onChange={editor.setText}
      onSave={() => save.mutate(editor.edit)}
      placeholder={i18nKeys.QK_MEMO_EDIT_PLACEHOLDER}
      text={kid.memo ?? ''}
    />
  );
}
