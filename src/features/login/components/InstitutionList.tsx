import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { ListItem } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { colors, column, font } from '@/components/tokens';
import type { ProfileInstitution, UserProfile } from '@/core/session';
import { formatInstitutionCode, InstitutionLogo } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { Backdrop } from './Backdrop';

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
            <Text variant="row" style={styles.title}>
              {i18nKeys.RELEVANT_INSTITUTIONS}
            </Text>
          </View>
        }
        renderItem={({ item }) => <InstitutionRow institution={item} onPress={onPress} />}
      />
    </View>
  </Backdrop>
);

interface InstitutionRowProps {
  institution: ProfileInstitution;
  onPress: (institution: ProfileInstitution) => void;
}

const InstitutionRow = ({ institution, onPress }: InstitutionRowProps) => (
  <ListItem
    hasOpacity
    item={institution}
    leftElement={<InstitutionLogo logo={institution.logo} />}
    leftElementStyle="center"
    onPress={onPress}
    rightElement={<Icon name="zt-details" size={font.size.l} color={colors.icon.secondary} />}
    subtitleElement={<Text variant="note">{formatInstitutionCode(institution.code)}</Text>}
    titleElement={<Text variant="title">{institution.shortName}</Text>}
  />
);

const styles = StyleSheet.create({
  column: { ...column.form, flex: 1, paddingHorizontal: 16 },
  header: { gap: 8, paddingTop: 40, paddingBottom: 16 },
  welcome: { color: colors.text.inverse, fontSize: font.size.xxl, fontWeight: font.weight.bold },
  title: { color: colors.text.inverse },
});
