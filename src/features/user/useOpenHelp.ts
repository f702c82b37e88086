import { logBizStart, Module, Operation } from '@/common/bizLog';
import { CurrentConfig } from '@/core/config';
import { openLink } from '@/core/openLink';
import { useMutation } from '@/core/query';
import { getZendeskSsoToken } from './api';
import { helpCentreHome } from './helpCentre';

async function signIn(returnTo: string) {
  const endLog = logBizStart(Module.help, Operation.help, { 操作: 'ヘルプ' });
  const { subdomain, token } = await getZendeskSsoToken();
  void endLog();
  const address = encodeURIComponent(returnTo);
  return `${CurrentConfig.PUBLIC_SERVER}/zendesk?subdomain=${subdomain}&returnTo=${address}&token=${token}`;
}

/** Opens a page of the help centre, where the teacher is signed in already. */
export function useOpenHelp() {
  const { mutate, isLoading } = useMutation(
    signIn,
    {
      onSuccess: openLink,
      // There the teacher can sign in by other means.
      onError: () => openLink(helpCentreHome),
    },
    false,
  );
  return { openHelp: mutate, isLoading };
}
