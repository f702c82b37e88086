import { StyleSheet, View } from 'react-native';
import { Failure, Loading } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { HistoryEntry } from '../components/HistoryEntry';
import { useAutoRefreshViaFcm, useTeacherAdmitHistory } from '../queries';

/** What has been done with an application, step by step. */
export function AdmitHistory() {
  const { admitId, applicant, applyTypeString } = useRouteParams<'teacherAdmitHistory'>();
  const { data: history, error, isFetching, refetch } = useTeacherAdmitHistory(admitId);
  useAutoRefreshViaFcm();

  function drawHistory() {
    if (isFetching) return <Loading />;
    if (!history) return <Failure error={error} onRetry={refetch} />;
    return (
      <>
        <View style={styles.head}>
          <Member label={i18nKeys.TEACHER_APPLY_MANAGE_APPLICANT} value={applicant} />
          <Member label={i18nKeys.TEACHER_APPLY_MANAGE_APPLY_TYPE} value={applyTypeString} />
        </View>
        <View style={styles.entries}>
          <View style={styles.line} />
          {history.map((entry, index) => (
            <HistoryEntry key={entry.id} entry={entry} position={index + 1} />
          ))}
        </View>
      </>
    );
  }
  return <Page title={i18nKeys.TEACHER_APPLY_MANAGE_ADMIT_HISTORY}>{drawHistory()}</Page>;
}

function Member({ label, value }: { label: string; value: string }) {
  const translate = useTranslate();
  return <Text numberOfLines={1}>{[translate(label), value].filter(Boolean).join('：')}</Text>;
}

const styles = StyleSheet.create({
  head: { gap: 6 },
  entries: { gap: 12 },
  // Through the middle of the entries' numbers.
  line: { position: 'absolute', top: 8, bottom: 0, left: 11, width: 2, backgroundColor: '#CCC' },
});
