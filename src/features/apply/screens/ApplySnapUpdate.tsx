import { useRef } from 'react';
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
  const form = useRef<ApplySnapUpsertHandle>(null);
  const query = useApplySnapById(snapId);
  const snap = query.data;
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
      disabledGoBack={isLoading}
      isSaving={isLoading}
      rightComponent={
        <RightComponent loading={isLoading} onPress={save} title={i18nKeys.QK_SAVE} />
      }
      title={i18nKeys.QK_EDIT}
    >
      <Loaded query={query}>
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
