import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ClubTypes } from '@/common/constant';
import { FieldGroup } from '@/components/Card';
import { useDraft } from '@/components/form';
import { Loaded } from '@/components/Loaded';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { isClub } from '@/components/selectors/ClassSelector';
import { KidSelector } from '@/components/selectors/KidSelector';
import { useRouteParams } from '@/core/navigation';
import type { CocItem, CocKid } from '@/core/records/classes';
import { useUserEmail } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { useProxyAddSnap } from '../mutations';
import { useApplyRecordById } from '../queries';
import { ApplySnapUpsertBlock, type ApplySnapUpsertHandle } from '../snapForm/ApplySnapUpsertBlock';

/** Other clubs have nothing to do with applications. */
const filterPlaces = (places: readonly CocItem[]) =>
  places.filter((place) => !isClub(place) || place.courseType?.type === ClubTypes.Application);

const noKids: CocKid[] = [];

/** Applies for some kids on behalf of their parents. */
export function ApplySnapProxy() {
  const { groupId, recordId, usedDay } = useRouteParams<'applySnapProxy'>();
  const creatorEmail = useUserEmail();
  const { draft, change } = useDraft({ kids: noKids }, { asks: false });
  const { kids } = draft;
  const form = useRef<ApplySnapUpsertHandle>(null);
  const query = useApplyRecordById(groupId, recordId);
  const group = query.data;
  const { mutate, isLoading } = useProxyAddSnap();

  function save() {
    const detail = form.current?.getSnapDetail();
    if (!detail || !group) return;
    const body = {
      masterRecordId: recordId,
      applyKids: kids.map(({ id: kidId }) => ({ kidId, recordId })),
      snap: { detail, isTeacherApply: true, creatorEmail } as const,
    };
    mutate({ body, logInfo: { group, kids, usedDay } });
  }
  return (
    <Page
      column="form"
      isSaving={isLoading}
      rightComponent={
        <RightComponent
          disabled={kids.length === 0}
          loading={isLoading}
          onPress={save}
          title={i18nKeys.QK_SAVE}
        />
      }
      title={i18nKeys.QK_PROXY_ADD}
    >
      <Loaded query={query}>
        {(loaded) => (
          <>
            <FieldGroup>
              <KidSelector
                chooseRowStyle={styles.row}
                filterCocFunc={filterPlaces}
                onSelectedChange={(chosen) => change({ kids: chosen })}
                selected={kids}
                showRequired
                showResult
              />
            </FieldGroup>
            <ApplySnapUpsertBlock ref={form} group={loaded} />
          </>
        )}
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { borderTopWidth: 0, borderBottomWidth: 0 },
});
