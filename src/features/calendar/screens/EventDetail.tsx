import { StyleSheet } from 'react-native';
import { Failure, Loading, ReloadLine } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { colors } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { Attachment } from '@/features/attachments';
import { i18nKeys } from '@/i18n';
import { EventBaseInfoPanel } from '../components/detail/EventBaseInfoPanel';
import { useEventById } from '../queries';

export function EventDetail() {
  const { eventId } = useRouteParams<'eventDetail'>();
  const { data: event, isFetching, isLoadingError, error, refetch } = useEventById(eventId);
  return (
    <Page contentStyle={styles.content} title={i18nKeys.QK_EVENT}>
      {isFetching && (event ? <ReloadLine /> : <Loading />)}
      {isLoadingError && !isFetching && <Failure error={error} onRetry={refetch} />}
      {event && (
        <>
          <EventBaseInfoPanel event={event} />
          <Attachment attachments={event.attachments ?? []} containerStyle={styles.attachments} />
        </>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10 },
  attachments: { padding: 10, borderRadius: 5, backgroundColor: colors.background.primary },
});
