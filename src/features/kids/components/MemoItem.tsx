import { useState } from 'react';
import { Button } from '@/components/Button';
import { useDraft } from '@/components/form';
import { EditableText } from '@/components/TextArea';
import { i18nKeys } from '@/i18n';
import { useUpdateKidMemo } from '../mutations';
import type { KidDetailRecord } from '../types';

interface MemoItemProps {
  kid: KidDetailRecord;
  year: number;
  canEdit: boolean;
  isEditing: boolean;
  onEditingChange: (isEditing: boolean) => void;
}

/** What the staff note for each other. */
export function MemoItem({ kid, year, canEdit, isEditing, onEditingChange }: MemoItemProps) {
  const stored = kid.memo ?? '';
  const [opened, setOpened] = useState(stored);
  const { draft, change, reset } = useDraft(
    { memo: opened },
    { title: i18nKeys.QK_KID_INFO, asks: isEditing && 'always' },
  );
  const { mutate, isLoading } = useUpdateKidMemo(kid.id, year, () => onEditingChange(false));

  function edit() {
    reset();
    setOpened(stored);
    onEditingChange(true);
  }
  return (
    <EditableText
      button={
        !isEditing && (
          <Button
            disabled={!canEdit}
            icon="zt-edit2"
            onPress={edit}
            title={i18nKeys.QK_BUTTON_EDIT}
            type="outline"
          />
        )
      }
      draft={draft.memo}
      isEditing={isEditing && canEdit}
      isSaving={isLoading}
      label={i18nKeys.QK_COMMON_MEMO}
      maxHeight={300}
      maxLength={4000}
      minHeight={100}
      onCancel={() => onEditingChange(false)}
      onChange={(memo) => change({ memo })}
      onSave={() => mutate({ before: opened, after: draft.memo.trim() })}
      placeholder={i18nKeys.QK_MEMO_EDIT_PLACEHOLDER}
      text={stored}
    />
  );
}
