import { ScrollView, StyleSheet } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Failure } from '@/components/LoadState';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { colors, column } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { Attachment } from '@/features/attachments';
import { i18nKeys } from '@/i18n';
import { EventBaseInfoPanel } from '../components/detail/EventBaseInfoPanel';
import { useEventById } from '../queries';

export function EventDetail() {
  const { eventId } = useRouteParams<'eventDetail'>();
  const { data: event, isFetching, isLoadingError, error, refetch } = useEventById(eventId);
  return (
    <SafeAreaView>
      <ScreenHeader title={i18nKeys.QK_EVENT} />
      {isFetching && <ActivityIndicator style={styles.loading} />}
      {isLoadingError && !isFetching && <Failure error={error} onRetry={refetch} />}
      {event && (
        <ScrollView contentContainerStyle={styles.content} style={styles.page}>
          <EventBaseInfoPanel event={event} />
          <Attachment attachments={event.attachments ?? []} containerStyle={styles.attachments} />
        </ScrollView>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  loading: { padding: 10 },
  page: { backgroundColor: colors.background.secondary },
  content: { ...column.page, padding: 16 },
  attachments: {
    marginTop: 10,
    padding: 10,
    borderRadius: 5,
    backgroundColor: colors.background.primary,
  },
});
