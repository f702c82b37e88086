import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AlertModal } from '@/components/alerts';
import { HeaderOperation } from '@/components/Dropdown';
import { Loaded } from '@/components/Loaded';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { MomentDetailListHeader } from '../components/detail/MomentDetailListHeader';
import { MomentKidReadDetail } from '../components/detail/MomentKidReadDetail';
import { ReceiverInDraft } from '../components/detail/ReceiverInDraft';
import { MOMENT_DETAIL_PANEL_PADDING_HORIZONTAL } from '../constants';
import { getMomentReceiverBrief } from '../moments';
import { useDeleteMoment } from '../mutations/useDeleteMoment';
import { useMomentById } from '../queries';
import type { MomentRecord } from '../types';
import { useMomentRights } from '../useMomentRights';

export function MomentDetail() {
  const navigation = useNavigation();
  const { momentId } = useRouteParams<'momentDetail'>();
  const query = useMomentById(momentId);
  const { canChange } = useMomentRights();
  const [isAsking, setIsAsking] = useState(false);
  const { mutate: deleteMoment, isLoading: isDeleting, isSuccess: isDeleted } = useDeleteMoment();
  const moment = query.data;
  const mayChange = moment !== undefined && canChange(moment);

  return (
    <Page
      isScrolling={false}
      rightComponent={
        <HeaderOperation
          config={[
            {
              label: i18nKeys.QK_EDIT,
              isHide: !mayChange || !moment.isDraft,
              onPress: () => navigation.navigate('momentUpsert', { draftId: momentId }),
            },
            {
              label: i18nKeys.QK_DELETE,
              isHide: !mayChange,
              onPress: () => setIsAsking(true),
              textStyle: styles.delete,
            },
          ]}
          isLoading={query.isFetching || isDeleting || isDeleted}
        />
      }
      title={i18nKeys.QK_MOMENT}
    >
      <Loaded query={query}>
        {(loaded) =>
          loaded.isDraft ? (
            <ScrollView>
              <Panel moment={loaded} />
            </ScrollView>
          ) : (
            <MomentKidReadDetail headerCompoent={<Panel moment={loaded} />} moment={loaded} />
          )
        }
      </Loaded>
      <AlertModal
        onOk={() => {
          setIsAsking(false);
          if (moment) deleteMoment({ momentId, moment });
        }}
        setShowModal={setIsAsking}
        showModal={isAsking}
        title={i18nKeys.QK_DELETE}
      >
        <Text style={styles.question}>{i18nKeys.MOMENT_DELETE_CONFIRM_1}</Text>
      </AlertModal>
    </Page>
  );
}

const Panel = ({ moment }: { moment: MomentRecord }) => (
  <View style={styles.panel}>
    {moment.isDraft ? (
      <ReceiverInDraft moment={moment} />
    ) : (
      <ReceiverBreifInSended moment={moment} />
    )}
    <MomentDetailListHeader moment={moment} />
  </View>
);

function ReceiverBreifInSended({ moment }: { moment: MomentRecord }) {
  const translate = useTranslate();
  return <Text style={styles.brief}>{getMomentReceiverBrief(moment, translate)}</Text>;
}

const styles = StyleSheet.create({
  delete: { color: colors.text.delete },
  question: { textAlign: 'center', lineHeight: font.size.m * 1.6 },
  panel: {
    gap: 12,
    paddingHorizontal: MOMENT_DETAIL_PANEL_PADDING_HORIZONTAL,
    paddingVertical: 12,
    backgroundColor: colors.background.primary,
  },
  brief: { fontSize: font.size.l, fontWeight: font.weight.bold, lineHeight: font.size.l * 1.5 },
});
