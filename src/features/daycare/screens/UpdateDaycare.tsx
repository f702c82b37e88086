import { StyleSheet, View } from 'react-native';
import { Failure, Loading } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { useRouteParams } from '@/core/navigation';
import type { KidRecord } from '@/core/records/kids';
import { DaycareEditor } from '../components/DaycareEditor';
import { StageAlertBody } from '../components/StageAlertBody';
import { useDaycareUpdate, useKidInfo } from '../queries';
import { combineClassNameAndKidName } from '../rules/states';

/** Empty until the kid is known. */
const getUpsertTitle = (kid?: KidRecord) =>
  kid
    ? combineClassNameAndKidName({
        kidName: kid.name,
        nickName: kid.nickName,
        className: kid.kidClasses?.findLast(({ class: { name } }) => name)?.class.name,
      })
    : '';

/** Opens the editor as soon as there is a record to edit. */
export function UpdateDaycare() {
  const place = useRouteParams<'daycareUpdate'>();
  const { kidInfo, query: kid } = useKidInfo({ kidId: place.kidId });
  const { daycareModel, isLoadingModel, error, reload } = useDaycareUpdate(place);
  const title = getUpsertTitle(kidInfo);
  if (daycareModel) return <DaycareEditor kid={kidInfo} record={daycareModel} title={title} />;
  return (
    <Page disabledGoBack={isLoadingModel} title={title}>
      {isLoadingModel && <Loading />}
      {!isLoadingModel &&
        (error ? (
          <Failure
            error={error}
            onRetry={() => {
              if (!kidInfo) void kid.refetch();
              return reload();
            }}
          />
        ) : (
          <View style={styles.reason}>
            <StageAlertBody />
          </View>
        ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  reason: { alignSelf: 'center', maxWidth: 320, paddingTop: 60, gap: 8 },
});
