import { useAlert } from '@/components/alerts';
import { useDraft, useFormValidate } from '@/components/form';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { useRouteParams } from '@/core/navigation';
import { logout } from '@/core/session';
import {
  getConfirmationRules,
  newPasswordRules,
  PASSWORD_MAX_LENGTH,
  PasswordField,
  useUserEmail,
} from '@/features/account';
import { i18nKeys } from '@/i18n';
import { useChangePassword } from '../mutations';
import { useGoLogin } from '../useGoLogin';
import { useProcessUserInfo } from '../useProcessUserInfo';

const empty = { currentPassword: '', newPassword: '', verifyPassword: '' };
const currentPasswordRules = ['required'] as const;

/** Ends the session: the new password is wanted at once. */
export function ChangePassword() {
  const { firstLogin, userProfileFromLogin } = useRouteParams<'unAuthChangePassword'>();
  const { draft, change } = useDraft(empty, { asks: false });
  const { isFormInvalid, fieldValidChangedCallback } = useFormValidate();
  const alert = useAlert();
  const goLogin = useGoLogin();
  const ownEmail = useUserEmail();
  const processUserInfo = useProcessUserInfo();

  const { mutate, isLoading } = useChangePassword(userProfileFromLogin?.email ?? ownEmail, () => {
    alert({ message: i18nKeys.USER_PASS_RESET_SUCCESS });
    if (firstLogin) goLogin();
    else logout();
  });
  function submit() {
    if (!isFormInvalid && !isLoading) mutate(draft);
  }

  return (
    <Page
      column="form"
      disabledGoBack={isLoading}
      isSaving={isLoading}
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
        onChangeText={(currentPassword) => change({ currentPassword })}
        onValidChanged={fieldValidChangedCallback}
        placeholder={i18nKeys.USER_OLD_PASS}
        validators={currentPasswordRules}
        value={draft.currentPassword}
      />
      <PasswordField
        maxLength={PASSWORD_MAX_LENGTH}
        name="newPassword"
        onChangeText={(newPassword) => change({ newPassword })}
        onValidChanged={fieldValidChangedCallback}
        placeholder={i18nKeys.USER_INPUT_PASSWORD}
        validators={newPasswordRules}
        value={draft.newPassword}
      />
      <PasswordField
        maxLength={PASSWORD_MAX_LENGTH}
        name="verifyPassword"
        onChangeText={(verifyPassword) => change({ verifyPassword })}
        onSubmitEditing={submit}
        onValidChanged={fieldValidChangedCallback}
        placeholder={i18nKeys.USER_CONFIRM_PASS_REQUIRE}
        validators={getConfirmationRules(draft.newPassword)}
        value={draft.verifyPassword}
      />
    </Page>
  );
}
