import { StyleSheet } from 'react-native';
import { List } from '@/components/List';
import { Page } from '@/components/Page';
import { useNavigation } from '@/core/navigation';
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

const styles = StyleSheet.create({ rows: { padding: 14 } });
