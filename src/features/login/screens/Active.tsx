import { useEffect } from 'react';
import { sendActiveEmail } from '@/features/account';
import { Button } from '@/components/Button';
import { useStateIfMounted } from '@/core/hooks';
import { useRouteParams, useUnAuthNavigation } from '@/core/navigation';
import { useMutation } from '@/core/query';
import { i18nKeys } from '@/i18n';
import { Page } from '../components/Page';
import { Paragraph } from '../components/Paragraph';

/** Seconds until the next mail may be asked for. */
const PAUSE = 60;

export function Active() {
  const navigation = useUnAuthNavigation();
  const { email = '' } = useRouteParams<{ email: string }>();
  const [countdown, setCountdown] = useStateIfMounted(0);
  const { mutate: resend, isLoading } = useMutation(sendActiveEmail, {
    onSuccess: () => setCountdown(PAUSE),
  });

  useEffect(() => {
    if (countdown === 0) return undefined;
    const timer = setTimeout(() => setCountdown(countdown - 1), 1000);
    return () => clearTimeout(timer);
  }, [countdown, setCountdown]);

  return (
    <Page leftComponent={null} title={i18nKeys.SIGN_UP_ACTIVE_TITLE}>
      <Paragraph suffix={i18nKeys.SIGN_UP_ACCOUNT_NOT_ACTIVED}>{email}</Paragraph>
      <Button
        disabled={countdown > 0}
        loading={isLoading}
        onPress={() => resend(email)}
        title={i18nKeys.SIGN_UP_RESEND_ACTIVE_EMAIL}
        titleProps={{ suffix: countdown > 0 ? `(${countdown})` : '' }}
        type="outline"
      />
      <Button title={i18nKeys.LOGIN_SIGN_IN} onPress={() => navigation.navigate('login')} />
    </Page>
  );
}
