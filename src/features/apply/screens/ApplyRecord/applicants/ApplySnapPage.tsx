/*
 * Lets the user pick a class, loads the applications of the record for it and lists them, with a
 * button that leads to the reply to the parents. The status filter comes from the parent. Whatever
 * the query holds, undefined included, is passed back up, where the header and the table tab
 * depend on it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListButton } from '@/components/Button';
import { Loaded } from '@/components/Loaded';
import { ReloadLine } from '@/components/LoadState';
import {
  getClassIds,
  getClubIds,
  type SelectedCoc,
  SingleClassSelector,
} from '@/components/selectors/ClassSelector';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { useIsDeciding } from '../../../mutations';
import { useApplyPermission, useApplySnaps } from '../../../queries';
import { getUntold, type StatusFilter } from '../../../statuses';
import type { ApplySnapListResult } from '../../../types';
import { ApplySnaps } from './ApplySnaps';

interface ApplySnapPageProps {
  recordId: number;
  snapStatus: StatusFilter;
  /** Told what the list shows now. */
  setRecord: (record?: ApplySnapListResult) => void;
}

/** Who is asked for; the service takes two empty lists for everybody. */
const getPlaces = (selected?: SelectedCoc) =>
  selected?.type === 'all'
    ? { classIds: [], clubIds: [] }
    : { classIds: getClassIds(selected), clubIds: getClubIds(selected) };

/** The applications for an item on a day, with the decisions about them. */
export function ApplySnapPage({ recordId, snapStatus, setRecord }: ApplySnapPageProps) {
  const navigation = useNavigation();
  const { canApply } = useApplyPermission();
  // Undefined means that nothing has been chosen yet, which differs from the type 'all': the first
  // keeps the query disabled, the second asks with two empty lists.
  const [selectedCoc, setSelectedCoc] = useState<SelectedCoc>();
  const query = useApplySnaps(
    { recordId, ...getPlaces(selectedCoc), status: snapStatus.value },
    selectedCoc !== undefined,
  );
  const { data, isFetching } = query;
  const isDeciding = useIsDeciding();
  // As an effect event it calls the latest setRecord without being a dependency, so the effect
  // below runs for new data and not for a new function.
  const report = useEffectEvent(setRecord);
  useEffect(() => report(data), [data]);

  // Taken from the loaded rows, so applications that the class or the status filter leaves out are
  // not part of the reply.
  const untold = getUntold(data?.snapList ?? []);
  // The members of untold are spread first, so the values of the record win where names meet.
  const reply = ({ group, record }: ApplySnapListResult) =>
    navigation.navigate('applyReply', {
      ...untold,
      recordId: record.id,
      usedDay: record.usedDay,
      recordName: group.name,
    });
  return (
    <View style={styles.page}>
      <SingleClassSelector includeClassType0 onOk={setSelectedCoc} showNotInGrade />
      <View style={styles.page}>
        {data && isFetching && <ReloadLine />}
        {selectedCoc && (
          <Loaded query={query}>
            {({ group, record, snapList }) => (
              <ApplySnaps
                applyCategoryType={group.applyCategoryType}
                query={query}
                recordId={record.id}
                recordUsedDay={record.usedDay}
                snapList={snapList}
              />
            )}
          </Loaded>
        )}
      </View>
      {data && canApply && (
        <ListButton
          // From old rows parents would be told twice, or what has just been taken back.
          disabled={untold.kidList.length === 0 || isFetching || isDeciding}
          icon="zt-notice"
          onPress={() => reply(data)}
          title={i18nKeys.APPLY_SNAP_REPLY}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
