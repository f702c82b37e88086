import { StyleSheet, View } from 'react-native';
import { AlertModal } from '@/components/alerts';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { useRecordActions } from '../../useRecordActions';
import { PasswordConfirm } from '../PasswordConfirm';
import { StageAlertBody } from '../StageAlertBody';

type DetailDialogsProps = ReturnType<typeof useRecordActions>['dialogs'];

/** What is asked before a record is written or deleted. */
export const DetailDialogs = ({
  gate,
  hasNoStage,
  setHasNoStage,
  deletion,
  onPassword,
  onDelete,
}: DetailDialogsProps) => (
  <>
    <PasswordConfirm
      isChecking={gate.isCheckingPwd}
      isVisible={gate.isPwdDlgVisible}
      onCancel={gate.hidePwdConfirmDlg}
      onChangePassword={gate.setPassword}
      onOk={onPassword}
      password={gate.password}
    />
    <AlertModal setShowModal={setHasNoStage} showClose={false} showModal={hasNoStage}>
      <StageAlertBody />
    </AlertModal>
    <AlertModal
      onOk={deletion.deleteConfirm}
      setShowModal={deletion.setShowDeleteAlert}
      showModal={deletion.showDeleteAlert}
      title={i18nKeys.QK_DELETE}
    >
      <DeleteAlertBody />
    </AlertModal>
    <AlertModal
      onOk={onDelete}
      setShowModal={deletion.setShowDeleteConfirm}
      showModal={deletion.showDeleteConfirm}
      title={i18nKeys.QK_DELETE}
    >
      <DeleteConfirmBody />
    </AlertModal>
  </>
);

const DeleteAlertBody = () => (
  <>
    <Text style={styles.text}>{i18nKeys.DAYCARE_DELETE_ALERT_FIRST_TEXT}</Text>
    <Warning>{i18nKeys.DAYCARE_DELETE_ALERT_SECOND_TEXT}</Warning>
  </>
);

const DeleteConfirmBody = () => (
  <>
    <Text style={styles.text}>{i18nKeys.DAYCARE_DELETE_CONFIRM_FIRST_NORMAL_TEXT}</Text>
    <Warning>{i18nKeys.DAYCARE_DELETE_CONFIRM_SECOND_NORMAL_TEXT}</Warning>
    <Text style={[styles.text, styles.red]}>
      {i18nKeys.DAYCARE_DELETE_CONFIRM_THRID_NORMAL_TEXT}
    </Text>
  </>
);

const Warning = ({ children }: { children: string }) => (
  <View style={styles.warning}>
    <Icon color="#fcaa23" name="zp-alert-circle-outline" size={font.size.xl} />
    <Text style={[styles.text, styles.red, styles.fill]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  text: { lineHeight: font.size.m * 1.6 },
  red: { color: colors.text.delete },
  fill: { flex: 1 },
  warning: { flexDirection: 'row', gap: 6, marginVertical: 8 },
});
