import { MainButton } from '@/components/Button';
import { useDraft, useFormValidate } from '@/components/form';
import { Page } from '@/components/Page';
import { EmailField } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { useForgotPassword } from '../mutations';

export function ForgotPassword() {
  const { draft, change } = useDraft({ email: '' }, { asks: false });
  const { isFormInvalid, fieldValidChangedCallback } = useFormValidate();
  const { mutate, isLoading } = useForgotPassword();
  function submit() {
    if (!isFormInvalid && !isLoading) mutate(draft.email);
  }

  return (
    <Page column="form" isSaving={isLoading} title={i18nKeys.FORGOT_PASSWORD}>
      <EmailField
        name="email"
        onChangeText={(email) => change({ email })}
        onSubmitEditing={submit}
        onValidChanged={fieldValidChangedCallback}
        returnKeyType="send"
        value={draft.email}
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
