import type { ReactNode } from 'react';
import { Button, type ButtonProps } from '@/components/Button';
import { EditableText } from '@/components/EditableText';
import type { useTextEditor } from '@/components/form';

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

/** A text of the staff about the comment. */
export const EditableBlock = (props: EditableBlockProps) => (
  <EditableText
    button={props.button}
    draft={props.reponseTextEdit}
    isBusy={props.loading || props.isSaving}
    isEditing={props.isEditing}
    isSaving={props.isSaving}
    label={props.label}
    maxHeight={100}
    maxLength={props.maxLength}
    okText={props.okText}
    onCancel={props.onCancelButonPress}
    onChange={props.onTextEditChanged}
    onSave={props.onOkButonPress}
    placeholder={props.placeholder}
    text={props.reponseTextView}
  />
);

/** The one button beside the label. */
export const BlockButton = (props: ButtonProps) => (
  <Button hideTitleWhenLoading type="outline" {...props} />
);

/** What a block reads of its editor. */
export const toEditingProps = (editor: ReturnType<typeof useTextEditor>, stored: string) => ({
  isEditing: editor.isEditing,
  reponseTextView: stored,
  reponseTextEdit: editor.text,
  onTextEditChanged: editor.setText,
  onUpdateButtonPress: editor.open,
  onCancelButonPress: editor.close,
});
