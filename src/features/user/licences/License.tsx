import { StyleSheet } from 'react-native';
import { List } from '@/components/List';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { SettingItem } from '../components/SettingItem';
import { licences } from './table';

/** The open-source packages that the app is built from. */
export function License() {
  const navigation = useNavigation();
  return (
    <Page isScrolling={false} title={i18nKeys.USER_LICENSE}>
      <List
        contentContainerStyle={styles.rows}
        data={licences}
        keyExtractor={({ libraryName }) => libraryName}
        renderItem={({ item, index }) => (
          <SettingItem
            isFirst={index === 0}
            isLast={index + 1 === licences.length}
            onPress={() => navigation.navigate('licenseDetail', { index })}
            rightIcon="zt-details"
            titleElement={item.libraryName}
          />
        )}
      />
    </Page>
  );
}

/** The terms of one package. */
export function LicenseDetail() {
  const { index } = useRouteParams<'licenseDetail'>();
  const entry = licences[index];
  return (
    <Page title={i18nKeys.USER_LICENSE}>
      {entry && (
        <Text accessibilityRole="header" variant="title">
          {`${entry.libraryName} ${entry.version}`}
        </Text>
      )}
      {entry?._licenseContent && <Text style={styles.terms}>{entry._licenseContent}</Text>}
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { padding: 14 },
  terms: { lineHeight: font.size.m * 1.5 },
});
