import type { ButtonProps } from '@/components/Button';
import { i18nKeys } from '@/i18n';
import { BlockButton, EditableBlock, type EditingProps } from './EditableBlock';

export const MAX_RESPONSE_LENGTH = 280;

interface ResponseItemProps extends EditingProps {
  hasResponsed: boolean;
  /** Whether the teacher may change what was answered. */
  canEditExistReponse: boolean;
  onOpenTemplateModal: () => void;
}

function getButton({
  isEditing,
  isSaving,
  hasResponsed,
  canEditExistReponse,
  onOpenTemplateModal,
  onUpdateButtonPress,
}: ResponseItemProps): ButtonProps | undefined {
  if (isEditing) {
    return {
      icon: 'zt-more2',
      title: i18nKeys.COMMENT_DETAIL_RESPONSE_EDIT_LABEL_TEMPLATE,
      disabled: isSaving,
      onPress: onOpenTemplateModal,
    };
  }
  if (!hasResponsed) {
    return { icon: 'zt-reply', title: i18nKeys.COMMENT_BTN_CONFIRM, onPress: onUpdateButtonPress };
  }
  if (!canEditExistReponse) return undefined;
  return { icon: 'zt-edit2', title: i18nKeys.COMMENT_BTN_CHANGE, onPress: onUpdateButtonPress };
}

/** What the parents are answered. */
export function ResponseItem(props: ResponseItemProps) {
  const button = getButton(props);
  return (
    <EditableBlock
      {...props}
      button={button && <BlockButton {...button} loading={props.loading} />}
      label={i18nKeys.COMMENT_LABEL_REPLY}
      maxLength={MAX_RESPONSE_LENGTH}
      okText={i18nKeys.QK_BUTTON_REPLY}
      placeholder={i18nKeys.COMMENT_DETAIL_RESPONSE_EDIT_PLACEHOLDER}
    />
  );
}
