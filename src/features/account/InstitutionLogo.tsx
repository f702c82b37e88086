import { Image, StyleSheet } from 'react-native';
import { colors } from '@/components/tokens';
import { padZeroStart } from '@/core/texts';

export const formatInstitutionCode = (code: number) => padZeroStart(code, 6);

/** Silent for a screen reader: the institution's name stands beside it. */
export const InstitutionLogo = ({ logo }: { logo?: string }) => (
  <Image
    aria-hidden
    source={logo ? { uri: logo } : require('~assets/img/institution-icon.png')}
    style={styles.logo}
  />
);

const styles = StyleSheet.create({
  logo: { width: 40, height: 40, borderRadius: 20, backgroundColor: colors.background.secondary },
});
