import { useState } from 'react';
import { useAlert } from '@/components/alerts';
import { RightComponent } from '@/components/ScreenHeader';
import { useAlertError } from '@/core/errors';
import { useRouteParams } from '@/core/navigation';
import { useMutation } from '@/core/query';
import { logout } from '@/core/session';
import {
  changePassword,
  getConfirmationRules,
  newPasswordRules,
  Page,
  PASSWORD_MAX_LENGTH,
  PasswordField,
  useFormValidate,
} from '@/features/account';
import { i18nKeys } from '@/i18n';
import { useGoLogin } from '../useGoLogin';
import { useProcessUserInfo } from '../useProcessUserInfo';

const currentPasswordRules = ['required'] as const;
const messages = {
  USER_NOT_SIGN_IN: i18nKeys.USER_NOT_SIGN_IN,
  NEW_PASS_REQUIRE: i18nKeys.USER_NEW_PASS_REQUIRE,
  OLD_PASS_INVALID: i18nKeys.USER_OLD_PASS_INVALID,
  CONFIRM_PASS_NOT_MATCH: i18nKeys.USER_CONFIRM_PASS_NOT_MATCH,
};

/** Ends the session: the new password is wanted at once. */
export function ChangePassword() {
  const { firstLogin, userProfileFromLogin } = useRouteParams<'unAuthChangePassword'>();
  const [currentPassword, setCurrentPassword] = useState('');
  const [newPassword, setNewPassword] = useState('');
  const [verifyPassword, setVerifyPassword] = useState('');
  const { isFormInvalid, fieldValidChangedCallback } = useFormValidate();
  const alert = useAlert();
  const alertError = useAlertError();
  const goLogin = useGoLogin();
  const processUserInfo = useProcessUserInfo();

  const { mutate, isLoading } = useMutation(
    changePassword,
    {
      onSuccess() {
        alert({ message: i18nKeys.USER_PASS_RESET_SUCCESS });
        if (firstLogin) goLogin();
        else logout();
      },
      onError: (error) => alertError({ error, errorMessageKeyMap: messages }),
    },
    false,
  );
  function submit() {
    if (!isFormInvalid && !isLoading) mutate({ newPassword, currentPassword, verifyPassword });
  }
  const field = { disabled: isLoading, onValidChanged: fieldValidChangedCallback };

  return (
    <Page
      disabledGoBack={isLoading}
      onGoBackPress={
        firstLogin && userProfileFromLogin
          ? (handle) => {
              handle?.preventDefault();
              processUserInfo(userProfileFromLogin);
            }
          : undefined
      }
      rightComponent={
        <RightComponent disabled={isFormInvalid} loading={isLoading} onPress={submit} />
      }
      title={i18nKeys.USER_RESET_PASSWORD}
    >
      <PasswordField
        autoComplete="current-password"
        name="currentPassword"
        onChangeText={setCurrentPassword}
        placeholder={i18nKeys.USER_OLD_PASS}
        validators={currentPasswordRules}
        value={currentPassword}
        {...field}
      />
      <PasswordField
        maxLength={PASSWORD_MAX_LENGTH}
        name="newPassword"
        onChangeText={setNewPassword}
        placeholder={i18nKeys.USER_INPUT_PASSWORD}
        validators={newPasswordRules}
        value={newPassword}
        {...field}
      />
      <PasswordField
        maxLength={PASSWORD_MAX_LENGTH}
        name="verifyPassword"
        onChangeText={setVerifyPassword}
        onSubmitEditing={submit}
        placeholder={i18nKeys.USER_CONFIRM_PASS_REQUIRE}
        validators={getConfirmationRules(newPassword)}
        value={verifyPassword}
        {...field}
      />
    </Page>
  );
}
