import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { FieldRow } from '@/components/Card';
import { Text } from '@/components/Text';
import { TextArea, type TextAreaProps } from '@/components/TextArea';
import { font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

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
          <View style={styles.buttons}>
            <Button
              containerStyle={styles.button}
              disabled={isBusy}
              onPress={onCancel}
              title={i18nKeys.QK_CANCEL}
              type="outline"
            />
            <Button
              containerStyle={styles.button}
              hideTitleWhenLoading
              loading={isBusy}
              onPress={onSave}
              title={okText}
            />
          </View>
        </>
      )}
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: font.size.l, lineHeight: font.size.l * 1.6 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12, marginTop: 6 },
  button: { minWidth: 100, minHeight: 44 },
});
