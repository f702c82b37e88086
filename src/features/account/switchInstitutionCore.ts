import { sleep } from '@/common/async';
import { block, removeBlock } from '@/core/errors';
import { isMaintenanceTold } from '@/core/http';
import type { ProfileInstitution } from '@/core/session';
import { authSlice, store } from '@/core/store';
import { prefetchContext } from '@/core/teacher';
import { i18nKeys, translate } from '@/i18n';
import { alert } from '@/platform/alert';
import { getXZrContextString } from './api';

const { setInstitution, setXZrContext } = authSlice.actions;

/**
 * Takes the signed-in account to an institution; when the service refuses, all stays as it is.
 * `onEntered` runs before any screen has seen the new institution.
 */
export async function switchInstitutionCore(
  institution: ProfileInstitution,
  onEntered?: () => Promise<void>,
) {
  const { user } = store.getState().auth;
  if (!user) throw new Error('Nobody is signed in.');

  const { id, type, branch, workYear, teacherId, teacherType } = institution;
  const context = await getXZrContextString({
    userId: user.id,
    institutionId: id,
    type,
    branches: [branch],
    year: workYear,
    teacherId,
    teacherType,
    teacherEmail: user.email,
    clientType: 'zt',
  });
  // The answer may come after a sign-out, whose successor must not inherit it.
  const demandAccount = () => {
    if (store.getState().auth.user?.id !== user.id) throw new Error('The account has signed out.');
  };
  demandAccount();
  if (!store.getState().auth.institution) {
    store.dispatch(setXZrContext(context));
    void prefetchContext();
    // Sent before the screens of the session are drawn, which keeps everything else waiting.
    await sleep(0);
    demandAccount();
  }
  store.dispatch(setXZrContext(context));
  store.dispatch(setInstitution(institution));
  await onEntered?.();
}

/** Tells that an institution could not be entered, whichever screen is open by then. */
export function alertUnreachable(error: unknown) {
  if (isMaintenanceTold(error)) return;
  const { lang } = store.getState();
  // The screens that ask for their data after this fail for the same reason.
  block();
  alert(
    translate(lang, i18nKeys.QK_PRODUCTION_NAME),
    translate(lang, i18nKeys.QK_SERVER_UNREACHABLE),
    [{ text: translate(lang, i18nKeys.QK_OK), onPress: removeBlock }],
  );
}
