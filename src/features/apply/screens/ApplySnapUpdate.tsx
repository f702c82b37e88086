import { useRef } from 'react';
import { useAskBeforeLeaving } from '@/components/form';
import { useOnGoBack } from '@/components/goBack';
import { Loaded } from '@/components/Loaded';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { useRouteParams } from '@/core/navigation';
import { useUserEmail } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { ApplySnapViewBaseInfoBlock } from '../components/ApplySnapViewBaseInfoBlock';
import { useUpdateSnap } from '../mutations';
import { useApplySnapById } from '../queries';
import { ApplySnapUpsertBlock, type ApplySnapUpsertHandle } from '../snapForm/ApplySnapUpsertBlock';

/** Changes what the parents have chosen for a day. */
export function ApplySnapUpdate() {
  const { id: snapId } = useRouteParams<'applySnapUpdate'>();
  const editorEmail = useUserEmail();
  useOnGoBack(useAskBeforeLeaving(i18nKeys.APPLY_UPSERT_GO_BACK_TITLE));
  const form = useRef<ApplySnapUpsertHandle>(null);
  const { data: snap, isFetchedAfterMount, ...query } = useApplySnapById(snapId);
  const { mutate, isLoading } = useUpdateSnap();

  function save() {
    const detail = form.current?.getSnapDetail();
    if (!detail || !snap) return;
    const { daycareType } = snap.group;
    mutate({ body: { snapId, detail: { ...detail, daycareType }, editorEmail }, snap });
  }
  return (
    <Page
      column="form"
      isSaving={isLoading}
      rightComponent={
        <RightComponent loading={isLoading} onPress={save} title={i18nKeys.QK_SAVE} />
      }
      title={i18nKeys.QK_EDIT}
    >
      {/* The form begins with what the service has now, and keeps what is typed from then on. */}
      <Loaded query={{ ...query, data: isFetchedAfterMount ? snap : undefined }}>
        {(loaded) => (
          <>
            <ApplySnapViewBaseInfoBlock isDaySnap snap={loaded} />
            <ApplySnapUpsertBlock ref={form} group={loaded.group} isEdit snap={loaded} />
          </>
        )}
      </Loaded>
    </Page>
  );
}
