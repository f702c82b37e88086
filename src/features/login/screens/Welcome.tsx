import { useEffect, useEffectEvent } from 'react';
import { lazyScreen } from '@/components/lazyScreen';
import { useRouteParams } from '@/core/navigation';
import { useSelector } from '@/core/store';
import { useUserProfileQuery } from '@/features/account';
import { Loading } from '../components/Loading';
import { ProfileFailure } from '../components/ProfileFailure';
import { useBlockedGoBack } from '../useBlockedGoBack';
import { useResetToLogin } from '../useGoLogin';
import { useInstitutionChoice } from '../useInstitutionChoice';
import { NoRelevantInstitutions } from './NoRelevantInstitutions';

/** Most teachers work at one institution, and are there without it. */
const InstitutionList = lazyScreen(
  () => import('../components/InstitutionList').then((room) => room.InstitutionList),
  Loading,
);

/** Where the account goes to work, once it is known. */
export function Welcome() {
  const { user } = useRouteParams<'welcome'>();
  const hasToken = useSelector(({ auth }) => auth.token !== '');
  const reading = useUserProfileQuery(true, { enabled: !user && hasToken });
  const profile = user ?? reading.data;
  const { isBusy, choose } = useInstitutionChoice(profile);
  useBlockedGoBack();

  const resetToLogin = useEffectEvent(useResetToLogin());
  useEffect(() => {
    // A refused token ends the session without a word to the requests that were under way.
    if (!hasToken) resetToLogin();
  }, [hasToken]);

  if (isBusy || reading.isFetching || !hasToken) return <Loading />;
  if (!profile?.institutions) {
    return <ProfileFailure error={reading.error} onRetry={reading.refetch} />;
  }
  if (profile.institutions.length === 0) return <NoRelevantInstitutions />;
  return (
    <InstitutionList
      onPress={(institution) => void choose(institution, 'goSchool')}
      profile={profile}
    />
  );
}
