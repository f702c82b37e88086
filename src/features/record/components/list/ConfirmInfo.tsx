import { Pressable, StyleSheet } from 'react-native';
import { CheckBox } from '@/components/CheckBox';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface ConfirmInfoProps {
  recordAdmitPermission: boolean;
  recordId: number;
  isConfirmed: boolean;
  /** Called with what the record has been until now. */
  onConfirm: (recordId: number, isConfirmed: boolean) => void;
  onPress: () => void;
}

/** The approval of a record at the bottom of its card. */
export const ConfirmInfo = ({
  recordAdmitPermission,
  recordId,
  isConfirmed,
  onConfirm,
  onPress,
}: ConfirmInfoProps) => (
  // The card itself leads to the same place for those who use the keyboard.
  <Pressable accessible={false} focusable={false} onPress={onPress} style={styles.row}>
    <CheckBox
      checked={isConfirmed}
      containerStyle={styles.box}
      disabled={!recordAdmitPermission}
      iconSize={16}
      onPress={() => onConfirm(recordId, isConfirmed)}
      text={i18nKeys.CLASS_RECORD_IS_CONFIRMED}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-start',
    marginBottom: -10,
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  box: { minHeight: 36 },
});
