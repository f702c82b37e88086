import { i18nKeys } from '@/i18n';
import { BlockButton, EditableBlock, type EditingProps } from './EditableBlock';

/** What the staff note for each other; parents never see it. */
export const MemoItem = ({ onUpdateButtonPress, ...props }: EditingProps) => (
  <EditableBlock
    {...props}
    button={
      !props.isEditing && (
        <BlockButton
          icon="zt-edit2"
          loading={props.loading}
          onPress={onUpdateButtonPress}
          title={i18nKeys.COMMENT_BTN_CHANGE}
        />
      )
    }
    label={i18nKeys.COMMENT_LABEL_MEMO}
    maxLength={100}
    okText={i18nKeys.QK_SAVE}
    placeholder={i18nKeys.COMMENT_DETATIL_MEMO_EDIT_PLACEHOLDER}
  />
);
