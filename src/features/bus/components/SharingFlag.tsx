import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

/** At the right of a bus that shares its position now. */
export const SharingFlag = () => (
  <View style={styles.flag}>
    <View style={styles.dot} />
    <Text style={styles.text}>{i18nKeys.BUS_LOCATION_IN_PROGRESS_LABEL}</Text>
  </View>
);

const styles = StyleSheet.create({
  flag: { flexDirection: 'row', alignItems: 'center', gap: 5, marginLeft: 'auto' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.background.primaryBlue },
  text: { color: colors.text.primaryBlue, fontSize: font.size.s },
});
