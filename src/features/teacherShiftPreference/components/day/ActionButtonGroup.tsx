import { StyleSheet, View } from 'react-native';
import { Button, cancelTheme, deleteTheme } from '@/components/Button';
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
  return (
    <View style={styles.buttons}>
      {isEdit ? (
        <>
          <Button
            containerStyle={styles.button}
            disabled={isBusy}
            onPress={onCancel}
            theme={cancelTheme}
            title={i18nKeys.QK_CANCEL}
          />
          <Button
            containerStyle={styles.button}
            disabled={!isValid}
            loading={isBusy}
            onPress={handleSave}
            title={i18nKeys.QK_SAVE}
          />
        </>
      ) : (
        <>
          <Button
            containerStyle={styles.button}
            loading={isBusy}
            onPress={handleDelete}
            theme={deleteTheme}
            title={i18nKeys.QK_DELETE}
          />
          <Button
            containerStyle={styles.button}
            disabled={isEditDisabled}
            loading={isBusy}
            onPress={handleChangeEditStatus}
            title={i18nKeys.QK_EDIT}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  button: { width: 120, minHeight: 44 },
});
