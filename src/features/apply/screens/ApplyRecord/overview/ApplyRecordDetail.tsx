/*
 * Loads one record and shows its settings in panels on a page that can be pulled to load them
 * again. The panels are drawn from the result that Loaded hands over; the last one also gets the
 * permission and the stopped state it starts from.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { column } from '@/components/tokens';
import { useTranslate, i18nKeys } from '@/i18n';
import { RefreshControl } from '@/platform/refresh';
import { useApplyPermission, useApplyRecord } from '../../../queries';
import { RecordAdvancePanel } from './RecordAdvancePanel';
import { RecordBasePanel } from './RecordBasePanel';
import { RecordPublicPanel } from './RecordPublicPanel';
import { RecordStopPanel } from './RecordStopPanel';

/** How the item is set up, and whether it takes new applications for the day. */
export function ApplyRecordDetail({ recordId }: { recordId: number }) {
  const translate = useTranslate();
  const { canApply } = useApplyPermission();
  const query = useApplyRecord(recordId);
  // The refresh control stands outside Loaded, so the page can be pulled even when there is no
  // result to show. It shows as refreshing only if data is already there; the first load is left
  // to Loaded.
  return (
    <ScrollView
      contentContainerStyle={[column.page, styles.panels]}
      refreshControl={
        <RefreshControl
          label={translate(i18nKeys.QK_RELOAD)}
          onRefresh={() => void query.refetch()}
          refreshing={query.isFetching && query.data !== undefined}
        />
      }
    >
      <Loaded query={query}>
        {(result) => (
          <>
            <RecordBasePanel group={result.group} record={result.record} />
            <RecordPublicPanel group={result.group} />
            <RecordAdvancePanel group={result.group} />
            <RecordStopPanel
              canApply={canApply}
              initStopped={Boolean(result.record.stopped)}
              record={result}
              recordId={recordId}
            />
          </>
        )}
      </Loaded>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ panels: { gap: 12, padding: 16 } });
