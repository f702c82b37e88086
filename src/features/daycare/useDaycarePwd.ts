import { useState } from 'react';
import { useAlert } from '@/components/alerts';
import { daycarePwdSlice, useDispatch, useSelector } from '@/core/store';
import { useTeacherQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { useCheckPassword } from './mutations/checks';
import { usePasswordSetting } from './queries';

type Purpose = 'viewing' | 'editing';

/** The two passwords before the records. Each is asked for once in a session. */
export function useDaycarePwd() {
  const alert = useAlert();
  const dispatch = useDispatch();
  const passes = useSelector((state) => state.daycarePwd);
  const { data: teacher } = useTeacherQuery();
  const { data: setting, isLoading: isLoadingPwd, error } = usePasswordSetting();
  const check = useCheckPassword();
  const [isPwdDlgVisible, setIsPwdDlgVisible] = useState(false);
  const [password, setPassword] = useState('');

  // A pass belongs to somebody: while that is not known there is none.
  const keyOf = (purpose: Purpose) => teacher && `${teacher.name}_${teacher.id}_${purpose}`;
  const isOpen = (purpose: Purpose, isAsked?: boolean) =>
    (setting ? !isAsked : isLoadingPwd) ||
    passes.some(({ key, value }) => value && key === keyOf(purpose));

  const checkFor = (purpose: Purpose) => (onRight: () => void) =>
    check.mutate(
      { password, purpose },
      {
        onSuccess(isRight) {
          const key = keyOf(purpose);
          setIsPwdDlgVisible(false);
          if (isRight) {
            if (key) dispatch(daycarePwdSlice.actions.setDaycarePwd({ key, value: true }));
            onRight();
          } else {
            alert({
              title: i18nKeys.DAYCARE_PASSWORD_MODAL_MESSAGE_WRONG_TITLE,
              message: i18nKeys.DAYCARE_PASSWORD_MODAL_MESSAGE_WRONG_CONTENT,
            });
          }
        },
      },
    );

  return {
    isLoadingPwd,
    isCheckingPwd: check.isLoading,
    pwdError: error ?? check.error,
    /** Nothing is asked before the records are shown; also while that is not known yet. */
    existViewPwd: isOpen('viewing', setting?.isViewCheck),
    /** The same before they are written. */
    existEditPwd: isOpen('editing', setting?.isEditCheck),
    checkViewPwd: checkFor('viewing'),
    checkEditPwd: checkFor('editing'),
    isPwdDlgVisible,
    showPwdConfirmDlg: () => setIsPwdDlgVisible(true),
    hidePwdConfirmDlg: () => setIsPwdDlgVisible(false),
    password,
    setPassword,
  };
}
