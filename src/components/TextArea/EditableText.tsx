import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonPair } from '@/components/Button';
import { FieldRow } from '@/components/Card';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { TextArea, type TextAreaProps } from './TextArea';

interface EditableTextProps extends Pick<TextAreaProps, 'maxLength' | 'minHeight' | 'maxHeight'> {
  /** Text keys. */
  label: string;
  placeholder: string;
  okText?: string;
  /** Beside the label. */
  button: ReactNode;
  /** As stored. */
  text: string;
  /** As typed. */
  draft: string;
  isEditing: boolean;
  isSaving: boolean;
  /** Neither button answers meanwhile, though the text may be typed on. */
  isBusy?: boolean;
  onChange: (draft: string) => void;
  onSave: () => void;
  onCancel: () => void;
}

/** A row of a card with a long text: read, or typed anew with its two buttons below. `useTextEditor` feeds it. */
export function EditableText({
  label,
  okText = i18nKeys.QK_SAVE,
  button,
  text,
  draft,
  isEditing,
  isSaving,
  isBusy = isSaving,
  onChange,
  onSave,
  onCancel,
  ...area
}: EditableTextProps) {
  const translate = useTranslate();
  return (
    <FieldRow isBelow headerRight={button} label={label}>
      {!isEditing && !!text && (
        <Text selectable style={styles.text}>
          {text}
        </Text>
      )}
      {isEditing && (
        <>
          <TextArea
            accessibilityLabel={translate(label)}
            autoFocus
            editable={!isSaving}
            onChangeText={onChange}
            value={draft}
            {...area}
          />
          <ButtonPair
            loading={isBusy}
            okText={okText}
            onCancel={onCancel}
            onOk={onSave}
            style={styles.buttons}
          />
        </>
      )}
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: font.size.l, lineHeight: font.size.l * 1.6 },
  buttons: { marginTop: 6 },
});
