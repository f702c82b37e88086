import { StyleSheet } from 'react-native';
import { CenterComponent } from '@/components/ScreenHeader';
import { font } from '@/components/tokens';
import { useIsWide } from '@/components/useIsWide';
import { useInstitutionName } from '../useInstitutionName';

/** What fits beside the buttons of a phone. */
const SHORT_NAME_LENGTH = 11;

/** The institution's name; on a phone a long one takes two lines instead of losing its end. */
export function InstitutionTitle() {
  const name = useInstitutionName();
  const isWide = useIsWide();
  return isWide || name.length <= SHORT_NAME_LENGTH ? (
    <CenterComponent text={name} />
  ) : (
    <CenterComponent text={name} numberOfLines={2} style={styles.long} />
  );
}

const styles = StyleSheet.create({ long: { fontSize: font.size.m, textAlign: 'center' } });
