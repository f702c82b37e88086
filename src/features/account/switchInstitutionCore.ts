import type { ProfileInstitution } from '@/core/session';
import { authSlice, batch, store } from '@/core/store';
import { getXZrContextString } from './api';

const { setInstitution, setXZrContext } = authSlice.actions;

/** Takes the signed-in account to an institution; when the service refuses, all stays as it is. */
export async function switchInstitutionCore(institution: ProfileInstitution) {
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
  if (store.getState().auth.user?.id !== user.id) throw new Error('The account has signed out.');
  batch(() => {
    store.dispatch(setXZrContext(context));
    store.dispatch(setInstitution(institution));
  });
}
