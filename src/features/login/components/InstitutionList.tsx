import { StyleSheet, View } from 'react-native';
import { List } from '@/components/List';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import type { ProfileInstitution, UserProfile } from '@/core/session';
import { i18nKeys } from '@/i18n';
import { Backdrop } from './Backdrop';
import { InstitutionRow } from './InstitutionRow';

interface InstitutionListProps {
  profile: UserProfile;
  onPress: (institution: ProfileInstitution) => void;
}

/** The institutions at which the account works. */
export const InstitutionList = ({ profile, onPress }: InstitutionListProps) => (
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
        renderItem={({ item }) => <InstitutionRow institution={item} onPress={onPress} />}
      />
    </View>
  </Backdrop>
);

const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 480, paddingHorizontal: 16 },
  header: { gap: 8, paddingTop: 40, paddingBottom: 16 },
  welcome: { color: colors.text.inverse, fontSize: font.size.xxl, fontWeight: font.weight.bold },
  title: { color: colors.text.inverse, fontSize: font.size.l },
});
