import { StyleSheet } from 'react-native';
import { ButtonPair, cancelTheme, deleteTheme } from '@/components/Button';
import { i18nKeys } from '@/i18n';

export interface DayActions {
  isEdit: boolean;
  /** No button reacts meanwhile. */
  isBusy: boolean;
  isValid: boolean;
  isEditDisabled?: boolean;
  handleSave: () => void;
  handleChangeEditStatus: () => void;
  handleDelete: () => void;
}

/** What can be done with the wish of a day: change it or delete it, then save it or leave it. */
export function ActionButtonGroup({
  isEdit,
  isBusy,
  isValid,
  isEditDisabled,
  handleSave,
  handleChangeEditStatus,
  handleDelete,
  onCancel,
}: DayActions & { onCancel: () => void }) {
  return isEdit ? (
    <ButtonPair
      cancelTheme={cancelTheme}
      disabled={!isValid}
      loading={isBusy}
      okText={i18nKeys.QK_SAVE}
      onCancel={onCancel}
      onOk={handleSave}
      style={styles.buttons}
    />
  ) : (
    <ButtonPair
      cancelText={i18nKeys.QK_DELETE}
      cancelTheme={deleteTheme}
      disabled={isEditDisabled}
      loading={isBusy}
      okText={i18nKeys.QK_EDIT}
      onCancel={handleDelete}
      onOk={handleChangeEditStatus}
      style={styles.buttons}
    />
  );
}

const styles = StyleSheet.create({ buttons: { alignSelf: 'center', width: 256 } });
