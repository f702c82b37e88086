import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { MainButton } from '@/components/Button';
import { CheckBox } from '@/components/CheckBox';
import { useDraft, useFormValidate } from '@/components/form';
import { Page } from '@/components/Page';
import { Link } from '@/components/Text';
import { isIos } from '@/core/appInfo';
import { CurrentConfig } from '@/core/config';
import { combineUri } from '@/core/http';
import {
  checkEmail,
  EmailField,
  getConfirmationRules,
  newPasswordRules,
  PASSWORD_MAX_LENGTH,
  PasswordField,
} from '@/features/account';
import { i18nKeys } from '@/i18n';
import { SignUpNotes } from '../components/SignUpNotes';
import { useSignUp } from '../mutations';

async function isUniqueEmail(email: string) {
  try {
    return !(await checkEmail(email));
  } catch {
    // The address is asked for once more when the form is sent.
    return true;
  }
}

const emailRules = [
  { type: 'required', msg: i18nKeys.SIGN_UP_EMAIL_EMPTY },
  'email',
  { type: 'custom', validator: isUniqueEmail, msg: i18nKeys.EMAIL_EXISTS },
] as const;

export function SignUp() {
  const { draft, change } = useDraft({ email: '', password: '', passwordConfirm: '' });
  const [isAccepted, setIsAccepted] = useState(false);
  const { isFormInvalid, fieldValidChangedCallback } = useFormValidate();
  const { signUp, isLoading } = useSignUp();
  const { ACCOUNT_SITE } = CurrentConfig;

  return (
    <Page
      column="form"
      disabledGoBack={isLoading}
      isSaving={isLoading}
      title={i18nKeys.SIGN_UP_TITLE}
    >
      <EmailField
        name="email"
        onChangeText={(email) => change({ email })}
        onValidChanged={fieldValidChangedCallback}
        validators={emailRules}
        value={draft.email}
      />
      <PasswordField
        maxLength={PASSWORD_MAX_LENGTH}
        name="password"
        onChangeText={(password) => change({ password })}
        onValidChanged={fieldValidChangedCallback}
        placeholder={i18nKeys.USER_INPUT_PASSWORD}
        validators={newPasswordRules}
        value={draft.password}
      />
      {/* Between two passwords iOS would cover both with a suggestion of its own. */}
      {isIos && <TextInput accessible={false} style={styles.divider} textContentType="none" />}
      <PasswordField
        maxLength={PASSWORD_MAX_LENGTH}
        name="passwordConfirm"
        onChangeText={(passwordConfirm) => change({ passwordConfirm })}
        onValidChanged={fieldValidChangedCallback}
        placeholder={i18nKeys.USER_CONFIRM_PASS_REQUIRE}
        validators={getConfirmationRules(draft.password)}
        value={draft.passwordConfirm}
      />
      <View style={styles.terms}>
        <CheckBox checked={isAccepted} onPress={setIsAccepted} text={i18nKeys.SIGN_UP_HAVE_READ} />
        {ACCOUNT_SITE !== '' && (
          <Link href={combineUri(ACCOUNT_SITE, 'signup-protocol')}>
            {i18nKeys.SIGN_UP_REGISTER_PROTOCOL}
          </Link>
        )}
      </View>
      <MainButton
        disabled={!isAccepted || isFormInvalid}
        loading={isLoading}
        onPress={() => signUp(draft)}
        title={i18nKeys.SIGN_UP_ACTION}
      />
      <SignUpNotes />
    </Page>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1 },
  terms: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
  },
});
