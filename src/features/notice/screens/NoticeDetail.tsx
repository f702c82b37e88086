import { StyleSheet } from 'react-native';
import { useTellWhenMissing } from '@/components/alerts';
import { Card } from '@/components/Card';
import { Loaded } from '@/components/Loaded';
import { ReloadLine } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { useLeaveScreen, useRouteParams } from '@/core/navigation';
import { HtmlView } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { LabelBar } from '../components/LabelBar';
import { AttachmentsPanel, CapItem, TopItem } from '../components/NoticeLetter';
import { NoticeMenu } from '../components/NoticeMenu';
import { useNoticeDetail } from '../queries';
import { NoticeImportance } from '../types';

export function NoticeDetail() {
  const { noticeId } = useRouteParams<'noticeDetail'>();
  const query = useNoticeDetail(noticeId);
  const { leaveScreen } = useLeaveScreen();
  useTellWhenMissing(query.isSuccess && query.data === undefined, i18nKeys.QK_NOTICE, {
    message: i18nKeys.NOTICE_NOT_EXISTS,
    onOk: leaveScreen,
  });
  return (
    <Page
      rightComponent={<NoticeMenu isFetching={query.isFetching} notice={query.data} />}
      title={i18nKeys.NOTICE_DETAIL_HEADER}
    >
      {query.data && query.isFetching && <ReloadLine />}
      <Loaded query={query}>
        {(notice) => (
          <Card style={styles.card}>
            <CapItem notice={notice} />
            {(notice.importance === NoticeImportance.Urgent || !!notice.labelIds?.length) && (
              <LabelBar importance={notice.importance} labelIds={notice.labelIds} />
            )}
            <TopItem notice={notice} />
            <AttachmentsPanel notice={notice} />
            <HtmlView html={notice.content} />
          </Card>
        )}
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
