import { useConfirm } from '@/components/alerts';
import { HeaderOperation } from '@/components/Dropdown';
import { Loaded } from '@/components/Loaded';
import { ReloadLine } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { colors } from '@/components/tokens';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { ApplySnapViewAdvanceInfoBlock } from '../components/ApplySnapViewAdvanceInfoBlock';
import { ApplySnapViewBaseInfoBlock } from '../components/ApplySnapViewBaseInfoBlock';
import { useDeleteSnap } from '../mutations';
import { useApplyMonthlySnapById, useApplyPermission, useApplySnapById } from '../queries';
import type { ApplySnapDetail, ShownSnap } from '../types';

/** The application of one kid. */
export function ApplySnap() {
  const { id, isDaySnap } = useRouteParams<'applySnap'>();
  return isDaySnap ? <DaySnap id={id} /> : <MonthlySnap id={id} />;
}

const Blocks = (shown: ShownSnap) => (
  <>
    <ApplySnapViewBaseInfoBlock {...shown} />
    <ApplySnapViewAdvanceInfoBlock {...shown} />
  </>
);

function DaySnap({ id }: { id: number }) {
  const { canApply } = useApplyPermission();
  const query = useApplySnapById(id);
  return (
    <Page
      rightComponent={canApply && query.data && <Operations id={id} snap={query.data} />}
      title={i18nKeys.APPLY_SNAP_DETAIL_TITLE}
    >
      {/* After a change its old values stand there for a moment. */}
      {query.data && query.isFetching && <ReloadLine />}
      <Loaded query={query}>{(snap) => <Blocks isDaySnap snap={snap} />}</Loaded>
    </Page>
  );
}

const MonthlySnap = ({ id }: { id: number }) => (
  <Page title={i18nKeys.APPLY_SNAP_DETAIL_TITLE}>
    <Loaded query={useApplyMonthlySnapById(id)}>
      {(snap) => <Blocks isDaySnap={false} snap={snap} />}
    </Loaded>
  </Page>
);

function Operations({ id, snap }: { id: number; snap: ApplySnapDetail }) {
  const confirm = useConfirm(i18nKeys.QK_DELETE, i18nKeys.APPLY_SNAP_DELETE_CONFIRM);
  const navigation = useNavigation();
  const { mutate, isLoading } = useDeleteSnap();
  return (
    <HeaderOperation
      config={[
        {
          label: i18nKeys.QK_EDIT,
          onPress: () => navigation.navigate('applySnapUpdate', { id, isDaySnap: true }),
        },
        {
          label: i18nKeys.QK_DELETE,
          onPress: () => confirm(() => mutate({ snapIds: [id], snap })),
          textStyle: { color: colors.text.delete },
        },
      ]}
      isLoading={isLoading}
    />
  );
}
