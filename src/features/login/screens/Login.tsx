import { useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { useFormValidate } from '@/components/form/useFormValidate';
import { Input, type InputHandle } from '@/components/Input';
import { KeyboardAvoidingView } from '@/components/KeyboardAvoidingView';
import { adjustOpacity, componentStyle, font } from '@/components/tokens';
import { useStateIfMounted } from '@/core/hooks';
import { useUnAuthNavigation } from '@/core/navigation';
import { useSelector } from '@/core/store';
import { EmailField } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { Backdrop } from '../components/Backdrop';
import { BiometricButton } from '../components/BiometricButton';
import { TextButton } from '../components/TextButton';
import { useBlockedGoBack } from '../useBlockedGoBack';
import { useSignIn } from '../useSignIn';

const passwordRules = ['required'] as const;
const fieldTheme = {
  ...componentStyle.input.darkBlue,
  borderColor: adjustOpacity('#FFFFFF', '55'),
  focusColor: '#FFFFFF',
};

export function Login() {
  const navigation = useUnAuthNavigation();
  const lastEmail = useSelector((state) => state.email);
  const [email, setEmail] = useStateIfMounted(lastEmail);
  const [password, setPassword] = useStateIfMounted('');
  const passwordField = useRef<InputHandle>(null);
  const { isFormInvalid, fieldValidChangedCallback } = useFormValidate();
  const { mutate: signIn, isLoading } = useSignIn({
    onSettled: () => setPassword(''),
    // The closing alert holds the focus for a moment.
    onRetry: () => void setTimeout(() => passwordField.current?.focus(), 100),
  });
  useBlockedGoBack(isLoading);

  const isTyping = password !== '';
  useEffect(() => {
    // Fetched while the user types. What fails here is tried again when the screen opens.
    if (isTyping) import('./Welcome').catch(() => {});
  }, [isTyping]);

  function submit() {
    if (!isFormInvalid && !isLoading) signIn({ email, password, isLoginByInput: true });
  }

  return (
    <Backdrop>
      <KeyboardAvoidingView contentContainerStyle={styles.content}>
        <View style={styles.above} />
        <Image
          aria-hidden
          resizeMode="contain"
          source={require('~assets/img/login/login_logo.png')}
          style={styles.logo}
        />
        {/* Password managers of browsers look for a form. */}
        <View role="form" style={styles.form}>
          <EmailField
            autoComplete="username"
            containerStyle={styles.field}
            inputStyle={styles.text}
            disabled={isLoading}
            name="email"
            onChangeText={setEmail}
            onSubmitEditing={() => passwordField.current?.focus()}
            onValidChanged={fieldValidChangedCallback}
            returnKeyType="next"
            submitBehavior="submit"
            testID="loginEmail"
            theme={fieldTheme}
            type="roundSolid"
            value={email}
          />
          <Input
            ref={passwordField}
            autoComplete="current-password"
            containerStyle={styles.field}
            inputStyle={styles.text}
            disabled={isLoading}
            name="password"
            onChangeText={setPassword}
            onSubmitEditing={submit}
            onValidChanged={fieldValidChangedCallback}
            placeholder={i18nKeys.QK_PASSWORD}
            returnKeyType="done"
            secureTextEntry
            testID="loginPassword"
            theme={fieldTheme}
            type="roundSolid"
            validators={passwordRules}
            value={password}
          />
          <View style={styles.row}>
            <TextButton
              title={i18nKeys.FORGOT_PASSWORD}
              onPress={() => navigation.navigate('forgotPassword')}
            />
            <BiometricButton isSigningIn={isLoading} onSignIn={signIn} />
          </View>
          <Button
            fullWidth
            containerStyle={styles.button}
            disabled={isFormInvalid}
            loading={isLoading}
            onPress={submit}
            title={i18nKeys.LOGIN_SIGN_IN}
            titleStyle={styles.buttonTitle}
          />
          <TextButton
            title={i18nKeys.LOGIN_SIGN_UP}
            onPress={() => navigation.navigate('signUp')}
          />
        </View>
        <View style={styles.below} />
      </KeyboardAvoidingView>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', padding: 24 },
  above: { flexGrow: 1 },
  below: { flexGrow: 3 },
  logo: { width: 220, height: 126, marginBottom: 24 },
  form: { width: '100%', maxWidth: 360, gap: 12 },
  field: { height: 48, borderWidth: 1 },
  text: { fontSize: font.size.l },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginTop: -8 },
  button: { minHeight: 48, borderRadius: 24 },
  buttonTitle: { fontSize: font.size.l, fontWeight: font.weight.bold },
});
