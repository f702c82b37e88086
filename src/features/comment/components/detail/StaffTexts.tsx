import { Button, type ButtonProps } from '@/components/Button';
import { FieldRow } from '@/components/Card';
import type { useTextEditor } from '@/components/form';
import { Text } from '@/components/Text';
import { EditableText } from '@/components/TextArea';
import { font } from '@/components/tokens';
import type { CommentResponse } from '@/core/records/comments';
import { i18nKeys } from '@/i18n';
import { MAX_MEMO_LENGTH } from '../../mutations';

/** The one button beside the label. */
const BlockButton = (props: ButtonProps) => (
  <Button hideTitleWhenLoading type="outline" {...props} />
);

interface StaffTextProps {
  editor: ReturnType<typeof useTextEditor>;
  /** As stored. */
  text: string;
  /** The screen's data are on their way. */
  isLoading: boolean;
  isSaving: boolean;
  onSave: () => void;
}

const toTextProps = ({ editor, text, isLoading, isSaving, onSave }: StaffTextProps) => ({
  draft: editor.text,
  isBusy: isLoading || isSaving,
  isEditing: editor.isEditing,
  isSaving,
  maxHeight: 100,
  onCancel: editor.close,
  onChange: editor.setText,
  onSave,
  text,
});

export const MAX_RESPONSE_LENGTH = 280;

interface ResponseItemProps extends StaffTextProps {
  isAnswered: boolean;
  /** Whether the teacher may change what was answered. */
  mayChange: boolean;
  onTemplatesPress: () => void;
}

function getResponseButton(props: ResponseItemProps): ButtonProps | undefined {
  const { editor, isSaving, isAnswered, mayChange, onTemplatesPress } = props;
  if (editor.isEditing) {
    return {
      icon: 'zt-more2',
      title: i18nKeys.COMMENT_DETAIL_RESPONSE_EDIT_LABEL_TEMPLATE,
      disabled: isSaving,
      onPress: onTemplatesPress,
    };
  }
  if (!isAnswered) {
    return { icon: 'zt-reply', title: i18nKeys.COMMENT_BTN_CONFIRM, onPress: editor.open };
  }
  if (!mayChange) return undefined;
  return { icon: 'zt-edit2', title: i18nKeys.COMMENT_BTN_CHANGE, onPress: editor.open };
}

/** What the parents are answered. */
export function ResponseItem(props: ResponseItemProps) {
  const button = getResponseButton(props);
  return (
    <EditableText
      {...toTextProps(props)}
      button={button && <BlockButton {...button} loading={props.isLoading} />}
      label={i18nKeys.COMMENT_LABEL_REPLY}
      maxLength={MAX_RESPONSE_LENGTH}
      okText={i18nKeys.QK_BUTTON_REPLY}
      placeholder={i18nKeys.COMMENT_DETAIL_RESPONSE_EDIT_PLACEHOLDER}
    />
  );
}

/** What a colleague has answered while somebody was still writing. */
export const ColleagueResponse = ({ creator, text }: CommentResponse) => (
  <FieldRow isBelow label={creator}>
    <Text selectable style={style}>
      {text}
    </Text>
  </FieldRow>
);

const style = { fontSize: font.size.l, lineHeight: font.size.l * 1.6 };

/** What the staff note for each other; parents never see it. */
export const MemoItem = (props: StaffTextProps) => (
  <EditableText
    {...toTextProps(props)}
    button={
      !props.editor.isEditing && (
        <BlockButton
          icon="zt-edit2"
          loading={props.isLoading}
          onPress={props.editor.open}
          title={i18nKeys.COMMENT_BTN_CHANGE}
        />
      )
    }
    label={i18nKeys.COMMENT_LABEL_MEMO}
    maxLength={MAX_MEMO_LENGTH}
    okText={i18nKeys.QK_SAVE}
    placeholder={i18nKeys.COMMENT_DETATIL_MEMO_EDIT_PLACEHOLDER}
  />
);
