import { StyleSheet } from 'react-native';
import { ListButton } from '@/components/Button';
import { i18nKeys } from '@/i18n';

interface UpdateActionProps {
  isEnabled: boolean;
  isUpdating: boolean;
  onSave: () => void;
}

/** Saves the record and goes on with it. */
export const UpdateAction = ({ isEnabled, isUpdating, onSave }: UpdateActionProps) => (
  <ListButton
    containerStyle={styles.button}
    disabled={!isEnabled}
    loading={isUpdating}
    onPress={onSave}
    title={i18nKeys.DAYCARE_APPLY_BTN_TEXT}
  />
);

const styles = StyleSheet.create({ button: { minHeight: 35, height: 35 } });
