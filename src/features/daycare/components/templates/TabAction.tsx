import { i18nKeys } from '@/i18n';
import { ButtonActionContainer } from '../ButtonActionContainer';

interface TabActionProps {
  onCancel: () => void;
  onOk: () => void;
}

/** Ends the choice in a tab. */
export const TabAction = (props: TabActionProps) => (
  <ButtonActionContainer {...props} okText={i18nKeys.QK_SAVE} />
);
