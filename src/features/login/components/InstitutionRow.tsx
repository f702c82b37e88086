import { StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { ListItem } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import type { ProfileInstitution } from '@/core/session';
import { formatInstitutionCode, InstitutionLogo } from '@/features/account';

interface InstitutionRowProps {
  institution: ProfileInstitution;
  onPress: (institution: ProfileInstitution) => void;
}

export const InstitutionRow = ({ institution, onPress }: InstitutionRowProps) => (
  <ListItem
    hasOpacity
    item={institution}
    leftElement={<InstitutionLogo logo={institution.logo} />}
    leftElementStyle="center"
    onPress={onPress}
    rightElement={<Icon name="zt-details" size={font.size.l} color={colors.icon.secondary} />}
    subtitleElement={<Text style={styles.code}>{formatInstitutionCode(institution.code)}</Text>}
    titleElement={<Text style={styles.name}>{institution.shortName}</Text>}
  />
);

const styles = StyleSheet.create({
  name: { fontSize: font.size.l, fontWeight: font.weight.bold },
  code: { color: colors.text.third, fontSize: font.size.s },
});
