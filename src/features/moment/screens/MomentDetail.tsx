import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AlertModal } from '@/components/alerts';
import { HeaderOperation } from '@/components/Dropdown';
import { Loaded } from '@/components/Loaded';
import { Page } from '@/components/Page';
import { SideBySide } from '@/components/SideBySide';
import { Text } from '@/components/Text';
import { colors, column, font } from '@/components/tokens';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { MomentKidReadDetail } from '../components/detail/MomentKidReadDetail';
import { MomentPanel } from '../components/detail/MomentPanel';
import { useDeleteMoment } from '../mutations/useDeleteMoment';
import { useMomentById } from '../queries';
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
      contentStyle={styles.content}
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
            <ScrollView style={column.page}>
              <MomentPanel moment={loaded} />
            </ScrollView>
          ) : (
            <SideBySide head={<MomentPanel moment={loaded} />}>
              {({ ListHeaderComponent }) => (
                <MomentKidReadDetail header={ListHeaderComponent} moment={loaded} />
              )}
            </SideBySide>
          )
        }
      </Loaded>
      <AlertModal
        onOk={() => {
          setIsAsking(false);
          if (moment) deleteMoment(moment);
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

const styles = StyleSheet.create({
  content: { maxWidth: '100%' },
  delete: { color: colors.text.delete },
  question: { textAlign: 'center', lineHeight: font.size.m * 1.6 },
});
