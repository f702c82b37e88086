import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { SettingsPage } from '../components/SettingsPage';
import { licences } from './table';

/** The terms of one package. */
export function LicenseDetail() {
  const { index } = useRouteParams<'licenseDetail'>();
  const entry = licences[index];
  return (
    <SettingsPage title={i18nKeys.USER_LICENSE}>
      <ScrollView contentContainerStyle={styles.content}>
        {entry && (
          <Text accessibilityRole="header" style={styles.name}>
            {`${entry.libraryName} ${entry.version}`}
          </Text>
        )}
        {entry?._licenseContent && <Text style={styles.terms}>{entry._licenseContent}</Text>}
      </ScrollView>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14, padding: 14 },
  name: { fontSize: font.size.l, fontWeight: font.weight.bold },
  terms: { lineHeight: font.size.m * 1.5 },
});
