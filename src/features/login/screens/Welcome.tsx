import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { lazyScreen } from '@/components/lazyScreen';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { useSelector } from '@/core/store';
import { useUserProfileQuery } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { Backdrop } from '../components/Backdrop';
import { ProfileFailure } from '../components/ProfileFailure';
import { useBlockedGoBack } from '../useBlockedGoBack';
import { useResetToLogin } from '../useGoLogin';
import { useInstitutionChoice } from '../useInstitutionChoice';
import { NoRelevantInstitutions } from './NoRelevantInstitutions';

/** @param message a text key */
const Loading = ({ message = i18nKeys.QK_LOADING }: { message?: string }) => (
  <Backdrop>
    <View role="status" style={styles.content}>
      <ActivityIndicator color={colors.text.inverse} size="large" />
      <Text style={styles.message}>{message}</Text>
    </View>
  </Backdrop>
);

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

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  message: { color: colors.text.inverse, fontSize: font.size.l, textAlign: 'center' },
});
