/*
 * Draws the applications as a list of cards under the date and a bar that counts them by status.
 * The rows are copies that also carry the category of the group, which SnapItem needs to choose
 * its lines.
 */
import { StyleSheet, View } from 'react-native';
import { ApplyRecordSnapStatus } from '@/common/constant';
import { CardList, keyExtractor, type ListProps } from '@/components/List';
import { RatioBar } from '@/components/RatioBar';
import { i18nKeys } from '@/i18n';
import { ApplySnapShortDate } from '../../../components/ApplySnapShortDate';
import { SnapStatusMapper } from '../../../statuses';
import type { ApplyGroup, ApplySnapRecord } from '../../../types';
import { SnapItem } from './SnapItem';

interface ApplySnapsProps extends Pick<ApplyGroup, 'applyCategoryType'> {
  recordId: number;
  recordUsedDay: string;
  snapList: readonly ApplySnapRecord[];
  query: ListProps<unknown>['query'];
}

const { Applying, Approve, Reject, Cancel } = ApplyRecordSnapStatus;

/** Who has applied, under a bar that counts the decisions. */
export function ApplySnaps({
  recordId,
  recordUsedDay,
  snapList,
  applyCategoryType,
  query,
}: ApplySnapsProps) {
  const rows = snapList.map((snap) => ({ ...snap, applyCategoryType }));
  const segments = [Applying, Approve, Reject, Cancel].map((status) => {
    const { text, ratioColor } = SnapStatusMapper[status];
    // A head count and not a fraction: three approved among five applications give 3. A status
    // outside these four is counted nowhere.
    const ratio = snapList.filter(({ snapStatus }) => snapStatus === status).length;
    return { ratio, explain: text, color: ratioColor };
  });
  // An empty list gets no header, as the bar would consist of zeros. The list itself never shows
  // as refreshing, since ApplySnapPage puts a ReloadLine above it during a fetch.
  return (
    <CardList
      ListHeaderComponent={
        snapList.length > 0 ? (
          <View style={styles.head}>
            <ApplySnapShortDate usedDay={recordUsedDay} />
            <RatioBar segments={segments} unit={i18nKeys.QK_STATISTICS_PERSON} />
          </View>
        ) : undefined
      }
      contentContainerStyle={styles.rows}
      data={rows}
      keyExtractor={({ id }, index) => keyExtractor(index, id)}
      query={query}
      refreshing={false}
      renderItem={({ item }) => <SnapItem item={item} recordId={recordId} />}
    />
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, paddingBottom: 10 },
  rows: { paddingTop: 8, paddingBottom: 4 },
});
