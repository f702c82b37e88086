import { useState } from 'react';
import { Input } from '@/components/Input';
import { RightComponent } from '@/components/ScreenHeader';
import { useNavigation } from '@/core/navigation';
import {
  EmailField,
  newPasswordRules,
  Page,
  PASSWORD_MAX_LENGTH,
  PasswordField,
  useFormValidate,
  useUserEmail,
} from '@/features/account';
import { i18nKeys } from '@/i18n';
import { useChangeEmail } from '../useChangeEmail';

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
  const navigation = useNavigation();
  const email = useUserEmail();
  const [password, setPassword] = useState('');
  const [newEmail, setNewEmail] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const { isFormInvalid, fieldValidChangedCallback } = useFormValidate();
  const { mutate, isLoading } = useChangeEmail((address) =>
    navigation.navigate('changeEmailSuccess', { newEmail: address }),
  );

  const field = { disabled: isLoading, onValidChanged: fieldValidChangedCallback };
  return (
    <Page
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
        onChangeText={setPassword}
        placeholder={i18nKeys.USER_INPUT_PASSWORD}
        textContentType="password"
        validators={newPasswordRules}
        value={password}
        {...field}
      />
      <EmailField
        name="newEmail"
        onChangeText={setNewEmail}
        placeholder={i18nKeys.USER_NEW_EMAIL_PLACEHOLDER}
        validators={newEmailRules}
        value={newEmail}
        {...field}
      />
      <EmailField
        name="newEmailConfirm"
        onChangeText={setConfirmation}
        placeholder={i18nKeys.USER_NEW_EMAIL_CONFIRM_PLACEHOLDER}
        validators={getConfirmationRules(newEmail)}
        value={confirmation}
        {...field}
      />
    </Page>
  );
}
