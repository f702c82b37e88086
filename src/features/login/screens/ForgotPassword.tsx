import { useState } from 'react';
import { MainButton } from '@/components/Button';
import { useFormValidate } from '@/components/form';
import { Page } from '@/components/Page';
import { EmailField } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { useForgotPassword } from '../mutations';

export function ForgotPassword() {
  const [email, setEmail] = useState('');
  const { isFormInvalid, fieldValidChangedCallback } = useFormValidate();
  const { mutate, isLoading } = useForgotPassword();
  function submit() {
    if (!isFormInvalid && !isLoading) mutate(email);
  }

  return (
    <Page column="form" isSaving={isLoading} title={i18nKeys.FORGOT_PASSWORD}>
      <EmailField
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
