import { useState } from 'react';
import { MainButton } from '@/components/Button';
import { useDraft, useFormValidate } from '@/components/form';
import { Input } from '@/components/Input';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { TextArea } from '@/components/TextArea';
import { i18nKeys } from '@/i18n';

const nameRules = { configs: ['required'], msg: '' } as const;

/** Asks before it is left with changes; "save" makes them the record. */
export function Drafts() {
  const [record, setRecord] = useState({ name: '山田 花子', note: '' });
  const { draft, isChanged, change } = useDraft(record, { title: 'Drafts' });
  const { isFormInvalid, fieldValidChangedCallback } = useFormValidate();
  return (
    <Page column="form" title="Drafts">
      <Input
        name="name"
        onChangeText={(name) => change({ name })}
        onValidChanged={fieldValidChangedCallback}
        placeholder="名前"
        validators={nameRules}
        value={draft.name}
      />
      <TextArea onChangeText={(note) => change({ note })} placeholder="備考" value={draft.note} />
      <Text>{`isChanged: ${isChanged}`}</Text>
      <MainButton
        disabled={!isChanged || isFormInvalid}
        onPress={() => setRecord(draft)}
        title={i18nKeys.QK_SAVE}
      />
    </Page>
  );
}
