import { useState } from 'react';
import { useAlertError } from '@/core/errors';
import { useUnAuthNavigation } from '@/core/navigation';
import { useMutation } from '@/core/query';
import { EmailField, forgotPassword, Page, useFormValidate } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { MainButton } from '../components/MainButton';

const messages = {
  ACCOUNT_NOT_EXIST: i18nKeys.FORGOT_PSW_ACCOUNT_NOT_EXIST,
  SOCIAL_SIGN_UP: i18nKeys.FORGOT_PSW_SOCIAL_SIGN_UP,
};

export function ForgotPassword() {
  const navigation = useUnAuthNavigation();
  const alertError = useAlertError();
  const [email, setEmail] = useState('');
  const { isFormInvalid, fieldValidChangedCallback } = useFormValidate();
  const { mutate, isLoading } = useMutation(
    forgotPassword,
    {
      onSuccess: () => navigation.navigate('resetSuccess'),
      onError: (error) => alertError({ error, errorMessageKeyMap: messages }),
    },
    false,
  );
  function submit() {
    if (!isFormInvalid && !isLoading) mutate(email);
  }

  return (
    <Page title={i18nKeys.FORGOT_PASSWORD}>
      <EmailField
        disabled={isLoading}
        name="email"
        onChangeText={setEmail}
        onSubmitEditing={submit}
        onValidChanged={fieldValidChangedCallback}
        returnKeyType="send"
        value={email}
      />
      <MainButton
        disabled={isFormInvalid}
        loading={isLoading}
        loadingRight
        onPress={submit}
        title={i18nKeys.QK_OK}
      />
    </Page>
  );
}
