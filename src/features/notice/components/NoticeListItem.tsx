import { StyleSheet, View } from 'react-native';
import { dateFormat, getWeek } from '@/common/dates';
import { ListItem } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useToday } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { NoticeListTabKeyEnum } from '../tabs';
import type { Instant, NoticeSummary } from '../types';
import { LabelBar } from './LabelBar';
import { ListItemSubtitle } from './ListItemSubtitle';

/** The day and the time; the year stands there only when it is another one. */
function useListDateStr(date: Instant) {
  const today = useToday();
  const isThisYear = new Date(date).getFullYear() === today.getFullYear();
  const day = dateFormat(date, isThisYear ? 'MM/dd' : 'yyyy/MM/dd');
  return `${day}(${getWeek(date)?.nameAlias}) ${dateFormat(date, 'HH:mm')}`;
}

interface TitleRowProps {
  notice: NoticeSummary;
  date: Instant;
}

function TitleRow({ notice: { importance, labelIds, isOverdue }, date }: TitleRowProps) {
  const color = isOverdue && { color: colors.text.error };
  return (
    <View style={styles.head}>
      <LabelBar importance={importance} labelIds={labelIds} style={styles.labels} />
      <Text variant="note" style={[styles.date, color]}>
        {useListDateStr(date)}
      </Text>
      {isOverdue && (
        <Text variant="note" style={[styles.date, color]}>
          {i18nKeys.NOTICE_AUTO_NOTICE_OVERDUE_TEXT}
        </Text>
      )}
    </View>
  );
}

/** Drafts show when they were begun, all others when they are sent. */
const renderListItemTitle = (tabKey: NoticeListTabKeyEnum) => (notice: NoticeSummary) => {
  const { createTime, sendTime } = notice;
  const isDraft = tabKey === NoticeListTabKeyEnum.Draft;
  return <TitleRow date={isDraft ? createTime : (sendTime ?? '')} notice={notice} />;
};

interface NoticeListItemProps {
  tabKey: NoticeListTabKeyEnum;
  notice: NoticeSummary;
}

export function NoticeListItem({ tabKey, notice }: NoticeListItemProps) {
  const navigation = useNavigation();
  return (
    <ListItem
      hasOpacity
      item={notice}
      itemWrapperStyle={styles.card}
      onPress={({ id }) => navigation.navigate('noticeDetail', { noticeId: id })}
      subtitleElement={<ListItemSubtitle notice={notice} />}
      titleElement={renderListItemTitle(tabKey)}
    />
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 15 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 24,
    paddingBottom: 8,
    marginBottom: 4,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  labels: { flex: 1 },
  // The height keeps Latin and Japanese words on one line.
  date: { lineHeight: font.size.s * 1.6 },
});
