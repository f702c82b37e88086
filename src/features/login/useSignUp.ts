import { useAlert } from '@/components/alerts';
import { useAlertError } from '@/core/errors';
import { isRequestError } from '@/core/http';
import { useUnAuthNavigation } from '@/core/navigation';
import { useMutation } from '@/core/query';
import { checkEmail, signUp } from '@/features/account';
import { i18nKeys } from '@/i18n';

interface SignUpForm {
  email: string;
  password: string;
  passwordConfirm: string;
}

/** Registers an account unless its address is taken, and leads on to the mail that activates it. */
export function useSignUp() {
  const navigation = useUnAuthNavigation();
  const alert = useAlert();
  const alertError = useAlertError();

  const registration = useMutation(
    (form: SignUpForm) => signUp({ ...form, allow: true, region: 'ja-jp' }),
    {
      onSuccess: (_, { email }) => navigation.navigate('active', { email }),
      onError(error, { email }) {
        if (isRequestError(error) && error.response?.data?.err === 'EMAIL_EXIST') {
          navigation.navigate('beforeActive', { email });
        } else alertError({ error });
      },
    },
    false,
  );
  const addressCheck = useMutation(
    ({ email }: SignUpForm) => checkEmail(email),
    {
      onSuccess(isTaken, form) {
        if (isTaken) alert({ message: i18nKeys.EMAIL_EXISTS });
        else registration.mutate(form);
      },
      onError: (error) => alertError({ error }),
    },
    false,
  );
  return {
    signUp: addressCheck.mutate,
    isLoading: addressCheck.isLoading || registration.isLoading,
  };
}
