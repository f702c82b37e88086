import { StyleSheet } from 'react-native';
import { dateFormat } from '@/common/dates';
import { List } from '@/components/List';
import { font, Layout } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { SettingItem } from '../components/SettingItem';
import { SettingsPage } from '../components/SettingsPage';
import { useSystemMessages } from '../useSystemMessages';

/** The messages of the service's operator. */
export function SM() {
  const { query, open } = useSystemMessages();
  return (
    <SettingsPage title={i18nKeys.USER_SM} sideWidth={Layout.isSmallDevice ? 58 : 62}>
      <List
        contentContainerStyle={styles.rows}
        data={query.data?.list}
        keyExtractor={({ _id }) => _id}
        onEndReachedThreshold={0.4}
        query={query}
        renderItem={({ item, index }) => (
          <SettingItem
            containerStyle={(item.readDetail?.isRead || item.isOld) && styles.read}
            isFirst={index === 0}
            onPress={() => open(item)}
            subTitleElement={item.title}
            subTitleElementStyle={styles.title}
            titleElement={dateFormat(item.startDate, 'yyyy/MM/dd HH:mm')}
            titleElementStyle={styles.date}
          />
        )}
      />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  rows: { padding: 14 },
  read: { opacity: 0.5 },
  date: { fontWeight: font.weight.bold },
  title: { fontSize: font.size.m, lineHeight: font.size.m * 1.5 },
});
