import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';
import { Text } from '@/components/Text';
import { TextArea } from '@/components/TextArea';
import { font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { RowItem, RowLabel } from './RowItem';

/** What the screen feeds into a text of the staff. */
export interface EditingProps {
  /** The screen's data are on their way. */
  loading: boolean;
  isSaving: boolean;
  isEditing: boolean;
  /** As stored. */
  reponseTextView: string;
  /** As typed. */
  reponseTextEdit: string;
  onUpdateButtonPress: () => void;
  onTextEditChanged: (text: string) => void;
  onOkButonPress: () => void;
  onCancelButonPress: () => void;
}

interface EditableBlockProps extends Omit<EditingProps, 'onUpdateButtonPress'> {
  /** Text keys. */
  label: string;
  placeholder: string;
  okText: string;
  maxLength: number;
  /** Beside the label. */
  button: ReactNode;
}

/** A text of the staff about the comment: read, or typed anew with its two buttons below. */
export function EditableBlock({
  label,
  placeholder,
  okText,
  maxLength,
  button,
  loading,
  isSaving,
  isEditing,
  reponseTextView,
  reponseTextEdit,
  onTextEditChanged,
  onOkButonPress,
  onCancelButonPress,
}: EditableBlockProps) {
  const translate = useTranslate();
  const isBusy = loading || isSaving;
  return (
    <RowItem style={styles.block}>
      <View style={styles.head}>
        <RowLabel>{label}</RowLabel>
        {button}
      </View>
      {!isEditing && !!reponseTextView && (
        <Text selectable style={styles.text}>
          {reponseTextView}
        </Text>
      )}
      {isEditing && (
        <>
          <TextArea
            accessibilityLabel={translate(label)}
            autoFocus
            editable={!isSaving}
            maxHeight={100}
            maxLength={maxLength}
            onChangeText={onTextEditChanged}
            placeholder={placeholder}
            value={reponseTextEdit}
          />
          <View style={styles.buttons}>
            <Button
              containerStyle={styles.button}
              disabled={isBusy}
              onPress={onCancelButonPress}
              title={i18nKeys.QK_CANCEL}
              type="outline"
            />
            <Button
              containerStyle={styles.button}
              hideTitleWhenLoading
              loading={isBusy}
              onPress={onOkButonPress}
              title={okText}
            />
          </View>
        </>
      )}
    </RowItem>
  );
}

/** The one button beside the label. */
export const BlockButton = (props: ButtonProps) => (
  <Button hideTitleWhenLoading type="outline" {...props} />
);

const styles = StyleSheet.create({
  block: { flexDirection: 'column', alignItems: 'stretch', gap: 8 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 38,
  },
  text: { fontSize: font.size.l, lineHeight: font.size.l * 1.6 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
  button: { minWidth: 100, minHeight: 44 },
});
