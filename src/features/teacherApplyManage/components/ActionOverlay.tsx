import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAlert } from '@/components/alerts';
import { ButtonPair, deleteTheme } from '@/components/Button';
import { useAskBeforeLeaving } from '@/components/form';
import { useOnGoBack } from '@/components/goBack';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { TextArea } from '@/components/TextArea';
import { colors, font } from '@/components/tokens';
import { useTeacherApplySettingListExQuery } from '@/core/records/staffApplications';
import { useTeacherPunchSettingQuery, useTeacherQuery } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { useDecide } from '../mutations';
import type { AdmitAction, BizLogItemInfo } from '../types';

export interface ActionOverlayProps {
  action: AdmitAction;
  isBatchApprove?: boolean;
  teacherAdmitIds: number[];
  /** The applications of these ids, in the same order. */
  bizLogItemInfos: BizLogItemInfo[];
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

const names = {
  approve: i18nKeys.TEACHER_APPLY_MANAGE_BTN_APPROVAL,
  reject: i18nKeys.TEACHER_APPLY_MANAGE_BTN_REJECT,
};

const done = {
  approve: i18nKeys.TEACHER_APPLY_MANAGE_APPROVAL_SUCCESS,
  reject: i18nKeys.TEACHER_APPLY_MANAGE_REJECT_SUCCESS,
};
const batchOutcomes = {
  some: i18nKeys.TEACHER_APPLY_MANAGE_APPROVAL_ALL_SUCCESS_FEW,
  none: i18nKeys.TEACHER_APPLY_MANAGE_APPROVAL_ALL_NO_SUCCESS,
};

/** Asks for a comment, and approves applications or sends one back. */
export function ActionOverlay({
  action,
  isBatchApprove = false,
  teacherAdmitIds,
  bizLogItemInfos,
  visible,
  setVisible,
}: ActionOverlayProps) {
  const translate = useTranslate();
  const alert = useAlert();
  const { width } = useWindowDimensions();
  const isFocused = useIsFocused();
  const [remark, setRemark] = useState('');
  const { data: applySettingList } = useTeacherApplySettingListExQuery();
  const { data: punchSetting } = useTeacherPunchSettingQuery();
  const { data: teacher } = useTeacherQuery();

  const count = `(${teacherAdmitIds.length}${translate(i18nKeys.QK_PIECES)})`;
  const title = isBatchApprove
    ? translate(i18nKeys.TEACHER_APPLY_MANAGE_BTN_APPROVAL_ALL) + count
    : translate(names[action]);

  const close = () => setVisible(false);
  const { mutate, isLoading } = useDecide({
    title,
    onTooLate: close,
    onSuccess({ successCount, failureCount }) {
      close();
      const message = isBatchApprove ? batchOutcomes[successCount ? 'some' : 'none'] : done[action];
      alert({
        title,
        message: translate(message, { successCount }),
        buttons: [{ text: i18nKeys.QK_OK }],
        evenWhenClosed: failureCount > 0,
      });
    },
  });
  const askBeforeLeaving = useAskBeforeLeaving(title);
  useOnGoBack(visible && remark ? askBeforeLeaving : undefined);

  const send = () =>
    mutate({
      actionType: action,
      isBatchApprove,
      items: bizLogItemInfos,
      applySettingList,
      punchSetting,
      teacherName: teacher?.name,
      remark,
      teacherAdmitIds,
    });
  return (
    <Overlay
      useKeyboardAvoidingView
      // A pressed notification opens its screen; the comment waits here until the approver is back.
      isVisible={visible && isFocused}
      overlayStyle={[styles.box, { width: Math.min(width * 0.9, 480) }]}
    >
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.content}>
        <Text style={styles.label}>{i18nKeys.TEACHER_APPLY_MANAGE_ACTION_REASON}</Text>
        <TextArea
          accessibilityLabel={translate(i18nKeys.TEACHER_APPLY_MANAGE_ACTION_REASON)}
          height={120}
          maxLength={100}
          onChangeText={setRemark}
          readOnly={isLoading}
          value={remark}
        />
        <ButtonPair
          loading={isLoading}
          okText={names[action]}
          okTheme={action === 'reject' ? deleteTheme : undefined}
          onCancel={close}
          onOk={send}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: { padding: 0, borderRadius: 10, overflow: 'hidden' },
  title: {
    padding: 12,
    backgroundColor: colors.ui.primary,
    color: colors.text.inverse,
    fontSize: font.size.l,
    fontWeight: font.weight.bold,
    textAlign: 'center',
  },
  content: { gap: 12, padding: 16 },
  label: { color: colors.text.secondary },
});
