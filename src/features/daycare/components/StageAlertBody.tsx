import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

/** Why a kid has no record to show: its stage is not set up. */
export const StageAlertBody = () => (
  <>
    <Text style={styles.text}>{i18nKeys.DAYCARE_WITHOUT_GRADE_STAGE_SETTING}</Text>
    <Text style={styles.text}>{i18nKeys.DAYCARE_WITHOUT_GRADE_STAGE_SETTING_CONTACT}</Text>
  </>
);

const styles = StyleSheet.create({ text: { lineHeight: font.size.m * 1.6 } });
