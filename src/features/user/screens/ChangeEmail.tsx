import { useDraft, useFormValidate } from '@/components/form';
import { Input } from '@/components/Input';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { useLeaveScreen } from '@/core/navigation';
import {
  EmailField,
  newPasswordRules,
  PASSWORD_MAX_LENGTH,
  PasswordField,
  useUserEmail,
} from '@/features/account';
import { i18nKeys } from '@/i18n';
import { useChangeEmail } from '../mutations';

const newEmailRules = [
  { type: 'required', msg: i18nKeys.USER_NEW_EMAIL_REQUIRE_ERROR_MSG },
  { type: 'email', msg: i18nKeys.QK_INVALID_EMAIL_ERROR_MSG },
] as const;

const getConfirmationRules = (newEmail: string) =>
  [
    { type: 'required', msg: i18nKeys.USER_NEW_EMAIL_CONFIRM_REQUIRE_ERROR_MSG },
    { type: 'email', msg: i18nKeys.QK_INVALID_EMAIL_ERROR_MSG },
    {
      type: 'custom',
      validator: (confirmation: string) => confirmation === newEmail,
      msg: i18nKeys.USER_NEW_EMAIL_CONFIRM_NOT_MATCH_ERROR_MSG,
    },
  ] as const;

/** Changes the address with which the account signs in. */
export function ChangeEmail() {
  const { replaceScreen } = useLeaveScreen();
  const email = useUserEmail();
  const { draft, change } = useDraft({ password: '', newEmail: '', confirmation: '' });
  const { password, newEmail, confirmation } = draft;
  const { isFormInvalid, fieldValidChangedCallback } = useFormValidate();
  const { mutate, isLoading } = useChangeEmail((address) =>
    replaceScreen('changeEmailSuccess', { newEmail: address }),
  );

  return (
    <Page
      column="form"
      disabledGoBack={isLoading}
      isSaving={isLoading}
      rightComponent={
        <RightComponent
          disabled={isFormInvalid}
          loading={isLoading}
          onPress={() => mutate({ newEmail, password })}
        />
      }
      title={i18nKeys.USER_SETTING_ITEM_CHANGE_EMAIL}
    >
      <Input placeholder={i18nKeys.QK_EMAIL_ADDRESS} readOnly value={email} />
      <PasswordField
        autoComplete="current-password"
        maxLength={PASSWORD_MAX_LENGTH}
        name="password"
        onChangeText={(text) => change({ password: text })}
        onValidChanged={fieldValidChangedCallback}
        placeholder={i18nKeys.USER_INPUT_PASSWORD}
        validators={newPasswordRules}
        value={password}
      />
      <EmailField
        name="newEmail"
        onChangeText={(text) => change({ newEmail: text })}
        onValidChanged={fieldValidChangedCallback}
        placeholder={i18nKeys.USER_NEW_EMAIL_PLACEHOLDER}
        validators={newEmailRules}
        value={newEmail}
      />
      <EmailField
        name="newEmailConfirm"
        onChangeText={(text) => change({ confirmation: text })}
        onValidChanged={fieldValidChangedCallback}
        placeholder={i18nKeys.USER_NEW_EMAIL_CONFIRM_PLACEHOLDER}
        validators={getConfirmationRules(newEmail)}
        value={confirmation}
      />
    </Page>
  );
}
