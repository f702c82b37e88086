import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useAlert } from '@/components/alerts';
import { Card } from '@/components/Card';
import { FloatingSpinner } from '@/components/FloatingSpinner';
import { Loaded } from '@/components/Loaded';
import { Page } from '@/components/Page';
import { useLeaveScreen, useRouteParams } from '@/core/navigation';
import { HtmlView } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { LabelBar } from '../components/LabelBar';
import { AttachmentsPanel, CapItem, TopItem } from '../components/NoticeLetter';
import { NoticeMenu } from '../components/NoticeMenu';
import { useInvalidateNotice } from '../mutations';
import { useNoticeDetail } from '../queries';
import { NoticeImportance } from '../types';

/** Tells whoever looks at it that the notice is gone, and leads away. */
function useTellMissing(isMissing: boolean) {
  const alert = useAlert();
  const { leaveScreen } = useLeaveScreen();
  const invalidateLists = useInvalidateNotice();
  const isSeen = useIsFocused() && isMissing;
  const tell = useEffectEvent(() => {
    const onPress = () => {
      invalidateLists();
      leaveScreen();
    };
    alert({
      title: i18nKeys.QK_NOTICE,
      message: i18nKeys.NOTICE_NOT_EXISTS,
      buttons: [{ text: i18nKeys.QK_OK, onPress }],
    });
  });
  useEffect(() => {
    if (isSeen) tell();
  }, [isSeen]);
}

export function NoticeDetail() {
  const { noticeId } = useRouteParams<'noticeDetail'>();
  const query = useNoticeDetail(noticeId);
  useTellMissing(query.isSuccess && query.data === undefined);
  return (
    <Page
      rightComponent={<NoticeMenu isFetching={query.isFetching} notice={query.data} />}
      title={i18nKeys.NOTICE_DETAIL_HEADER}
    >
      {query.data && query.isFetching && <FloatingSpinner />}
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
