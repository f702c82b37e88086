import { useEffect } from 'react';
import { MainButton } from '@/components/Button';
import { Page } from '@/components/Page';
import { useStateIfMounted } from '@/core/hooks';
import { useRouteParams, useUnAuthNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { Paragraph } from '../components/Paragraph';
import { useActivationMail } from '../mutations';

/** Seconds until the next mail may be asked for. */
const PAUSE = 60;

export function Active() {
  const navigation = useUnAuthNavigation();
  const { email } = useRouteParams<'active'>();
  const [countdown, setCountdown] = useStateIfMounted(0);
  const { mutate: resend, isLoading } = useActivationMail(() => setCountdown(PAUSE));

  const isPausing = countdown > 0;
  useEffect(() => {
    if (!isPausing) return undefined;
    const timer = setInterval(() => setCountdown((seconds) => seconds - 1), 1000);
    return () => clearInterval(timer);
  }, [isPausing, setCountdown]);

  return (
    <Page column="form" leftComponent={null} title={i18nKeys.SIGN_UP_ACTIVE_TITLE}>
      <Paragraph suffix={i18nKeys.SIGN_UP_ACCOUNT_NOT_ACTIVED}>{email}</Paragraph>
      <MainButton
        disabled={isPausing}
        loading={isLoading}
        onPress={() => resend(email)}
        title={i18nKeys.SIGN_UP_RESEND_ACTIVE_EMAIL}
        titleProps={{ suffix: isPausing ? `(${countdown})` : '' }}
        type="outline"
      />
      <MainButton title={i18nKeys.LOGIN_SIGN_IN} onPress={() => navigation.navigate('login')} />
    </Page>
  );
}
