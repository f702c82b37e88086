import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { List } from '@/components/List';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { useSelector } from '@/core/store';
import { useUserProfileQuery } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { Backdrop } from '../components/Backdrop';
import { InstitutionRow } from '../components/InstitutionRow';
import { Loading } from '../components/Loading';
import { ProfileFailure } from '../components/ProfileFailure';
import { useBlockedGoBack } from '../useBlockedGoBack';
import { useResetToLogin } from '../useGoLogin';
import { useInstitutionChoice } from '../useInstitutionChoice';
import { NoRelevantInstitutions } from './NoRelevantInstitutions';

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
    <Backdrop>
      <View style={styles.column}>
        <List
          data={profile.institutions}
          keyExtractor={({ id }) => String(id)}
          ListHeaderComponent={
            <View style={styles.header}>
              <Text
                accessibilityRole="header"
                replacements={{ userName: profile.displayName ?? '' }}
                style={styles.welcome}
              >
                {i18nKeys.WELCOME}
              </Text>
              <Text style={styles.title}>{i18nKeys.RELEVANT_INSTITUTIONS}</Text>
            </View>
          }
          renderItem={({ item }) => (
            <InstitutionRow
              institution={item}
              onPress={(institution) => void choose(institution, 'goSchool')}
            />
          )}
        />
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 480, paddingHorizontal: 16 },
  header: { gap: 8, paddingTop: 40, paddingBottom: 16 },
  welcome: { color: colors.text.inverse, fontSize: font.size.xxl, fontWeight: font.weight.bold },
  title: { color: colors.text.inverse, fontSize: font.size.l },
});
