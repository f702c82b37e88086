import { StyleSheet } from 'react-native';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { licences } from './table';

/** The terms of one package. */
export function LicenseDetail() {
  const { index } = useRouteParams<'licenseDetail'>();
  const entry = licences[index];
  return (
    <Page title={i18nKeys.USER_LICENSE}>
      {entry && (
        <Text accessibilityRole="header" style={styles.name}>
          {`${entry.libraryName} ${entry.version}`}
        </Text>
      )}
      {entry?._licenseContent && <Text style={styles.terms}>{entry._licenseContent}</Text>}
    </Page>
  );
}

const styles = StyleSheet.create({
  name: { fontSize: font.size.l, fontWeight: font.weight.bold },
  terms: { lineHeight: font.size.m * 1.5 },
});
