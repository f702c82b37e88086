import { useEffectEvent, useLayoutEffect } from 'react';
import { logBizStart, Module, Operation } from '@/common/bizLog';
import { useStateIfMounted } from '@/core/hooks';
import type { ProfileInstitution, UserProfile } from '@/core/session';
import { store } from '@/core/store';
import { isInstitutionRefused } from '@/core/teacher';
import { alertUnreachable, switchInstitutionCore } from '@/features/account';

/** What led to the institution: a stored session, the account's only one, or the user's choice. */
type LoginOperation = 'v202311Upgrade' | 'init' | 'goSchool';

function saveLoginBizLog(operation: LoginOperation) {
  logBizStart(Module.login, Operation.login, { 操作: 'ログイン', operation });
}

/** Completes the session: by itself where there is nothing to choose, else as the user wants. */
export function useInstitutionChoice(profile?: UserProfile) {
  // Until it is known that there is a choice, whose list need not load for the others.
  const [isBusy, setIsBusy] = useStateIfMounted(true);

  async function choose(institution: ProfileInstitution, operation: LoginOperation) {
    setIsBusy(true);
    try {
      await switchInstitutionCore(institution);
    } catch (error) {
      if (!store.getState().auth.token) return;
      alertUnreachable(error);
    }
    setIsBusy(false);
    saveLoginBizLog(operation);
  }

  const chooseByItself = useEffectEvent((institutions: ProfileInstitution[] = []) => {
    const { token, user, institution } = store.getState().auth;
    const [only, ...others] = institutions;
    if (token && user && institution) void choose(institution, 'v202311Upgrade');
    // An institution that has just turned the account away would do so again and again.
    else if (only && others.length === 0 && !isInstitutionRefused(only.id)) {
      void choose(only, 'init');
    } else {
      setIsBusy(false);
    }
  });
  // Before the screen is painted, so that no list flashes up.
  useLayoutEffect(() => chooseByItself(profile?.institutions), [profile]);

  return { isBusy, choose };
}
