import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getDateStr } from '@/common/dates';
import { Dropdown } from '@/components/Dropdown';
import { useOnGoBack } from '@/components/goBack';
import { Failure, Loading, Retry } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { useRouteParams } from '@/core/navigation';
import type { KidAttendance } from '@/core/records/classRecords';
import { i18nKeys } from '@/i18n';
import { ATTEND_DROPDOWN_ITEMS } from '../attendStates';
import { DayAttendHeader } from '../components/day/DayAttendHeader';
import { KidAttendList } from '../components/KidAttendList';
import { getKidName } from '../kidAttend';
import { useSyncAttend, useUpsertAttend } from '../mutations';
import { useAttendList } from '../queries';
import { useAttendEdit, useConfirmExitEdit } from '../useAttendEdit';
import { useClassName } from '../useClassName';

/** The attendance of a class on a day, kid by kid. */
export function DayAttendance() {
  const { classId, day: instant } = useRouteParams<'dayAttendance'>();
  const day = getDateStr(instant);
  const isFocused = useIsFocused();
  const { optionData, data, error, isFetching, refetch } = useAttendList({
    date: day,
    classIds: [classId],
  });
  const [loaded, setLoaded] = useState<KidAttendance[]>([]);
  const answered = data?.[0]?.kids;
  if (answered && answered !== loaded) setLoaded(answered);
  const hasFailed = error !== null && !isFetching;
  const isMissing = error !== null && loaded.length === 0;

  const { isEdit, kids, choose, ...edit } = useAttendEdit(loaded);
  const { upsertAttend, upsertLoading } = useUpsertAttend({ classId, day }, edit.finish);
  const { syncAttend, syncLoading } = useSyncAttend({ classId, day });
  const isBusy = isFetching || upsertLoading || syncLoading;
  const confirmExitEdit = useConfirmExitEdit();
  useOnGoBack(
    isEdit
      ? ({ preventDefault }) => {
          preventDefault();
          confirmExitEdit(edit.stop);
        }
      : undefined,
  );

  const startAction = { edit: edit.start, sync: () => syncAttend(loaded) };

  return (
    <Page
      column="form"
      disabledGoBack={isBusy}
      footer={
        (isFetching || syncLoading) && (
          <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.loading]}>
            <Loading />
          </View>
        )
      }
      rightComponent={
        isEdit ? (
          <RightComponent
            disabled={isBusy}
            loading={upsertLoading || syncLoading}
            onPress={() => upsertAttend(edit.changed)}
            title={i18nKeys.QK_SAVE}
          />
        ) : (
          isFocused && (
            <Dropdown
              data={ATTEND_DROPDOWN_ITEMS}
              icon="more"
              onItemPress={({ value }) => startAction[value]()}
              showCheckIcon={false}
              type="icon"
            />
          )
        )
      }
      title={i18nKeys.ATTENDANCE_DAY_TITLE}
    >
      <DayAttendHeader className={useClassName(classId)} day={instant} />
      {hasFailed && isMissing && <Failure error={error} onRetry={refetch} />}
      {optionData && !isMissing && (
        <KidAttendList
          getKidDisplayName={(kid) => getKidName(kid, optionData.nameDisplay)}
          hasShadow
          isEdit={isEdit}
          kidAttendanceList={kids}
          onChangedAttendState={choose}
        />
      )}
      {hasFailed && !isMissing && <Retry onRetry={refetch} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  loading: { justifyContent: 'center' },
});
