import { StyleSheet } from 'react-native';
import { dateFormat } from '@/common/dates';
import { List } from '@/components/List';
import { Page } from '@/components/Page';
import { font } from '@/components/tokens';
import { CurrentConfig } from '@/core/config';
import { openLink } from '@/core/openLink';
import { noCacheQueryKeys, queryClient } from '@/core/query';
import { useInstitutionBaseInfo, useTeacherQuery } from '@/core/teacher';
import { refreshUserCount } from '@/core/unread';
import { useUserEmail } from '@/features/account';
import type { SystemMessage } from '@/features/systemMessages';
import { i18nKeys } from '@/i18n';
import { SettingItem } from '../components/SettingItem';
import { useSystemMessages } from '../queries';

/** Until then the message's page has told the service that it was read. */
const READING_TIME = 2000;

/** Gives the way to the page of a message, which stands on the web. */
function useOpenMessage() {
  const email = useUserEmail();
  const { data: teacher } = useTeacherQuery();
  const { teacherId = 0 } = useInstitutionBaseInfo() ?? {};

  return ({ _id }: SystemMessage) => {
    setTimeout(() => {
      void queryClient.invalidateQueries({ queryKey: noCacheQueryKeys.user.sm.smList.toKey() });
      void refreshUserCount();
    }, READING_TIME);
    const name = encodeURIComponent(teacher?.name ?? '');
    openLink(
      `${CurrentConfig.PUBLIC_SERVER}/sp/${_id}?type=sm&t=${Date.now()}&userId=${teacherId}` +
        `&userName=${name}&target=teacher&email=${encodeURIComponent(email)}&pt=pt`,
    );
  };
}

/** The messages of the service's operator. */
export function SM() {
  const query = useSystemMessages();
  const open = useOpenMessage();
  return (
    <Page isScrolling={false} title={i18nKeys.USER_SM}>
      <List
        contentContainerStyle={styles.rows}
        data={query.data?.list}
        keyExtractor={({ _id }) => _id}
        onEndReachedThreshold={0.4}
        query={query}
        renderItem={({ item, index }) => {
          const look = (item.readDetail?.isRead || item.isOld) && styles.read;
          return (
            <SettingItem
              isFirst={index === 0}
              isLast={index + 1 === query.data?.list.length}
              onPress={() => open(item)}
              subTitleElement={item.title}
              subTitleElementStyle={[styles.title, look]}
              titleElement={dateFormat(item.startDate, 'yyyy/MM/dd HH:mm')}
              titleElementStyle={[styles.date, look]}
            />
          );
        }}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { padding: 14 },
  read: { opacity: 0.5 },
  date: { fontSize: font.size.m, fontWeight: font.weight.bold },
  title: { fontSize: font.size.m, lineHeight: font.size.m * 1.5 },
});
