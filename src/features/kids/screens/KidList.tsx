import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAlert } from '@/components/alerts';
import { EmptyList } from '@/components/EmptyList';
import { usePreload } from '@/components/lazyScreen';
import { CardList, keyExtractor } from '@/components/List';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { SearchBar } from '@/components/SearchBar';
import { type SelectedCoc, SingleClassSelector } from '@/components/selectors/ClassSelector';
import { colors } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import type { KidListRow } from '@/core/records/kids';
import { i18nKeys } from '@/i18n';
import { KidAmount } from '../components/KidAmount';
import { RenderListItem } from '../components/RenderListItem';
import { useHideInfZt, useKidAmount, useKidList } from '../queries';
import { KidDetail } from '../routes';

/** The kids of a class or club. */
export function KidList() {
  const navigation = useNavigation();
  const alert = useAlert();
  const [selectedCoc, setSelectedCoc] = useState<SelectedCoc>();
  const [keyword, setKeyword] = useState('');
  const kids = useKidList(selectedCoc, keyword);
  const { data: kidAmount = 0 } = useKidAmount(selectedCoc);
  const hideInfZt = useHideInfZt();
  usePreload(KidDetail);

  function open({ id: kidId, classId, clubId }: KidListRow) {
    if (hideInfZt) {
      alert({ title: i18nKeys.QK_KID_INFO, message: i18nKeys.KID_DETAIL_PERMISSION_INFO });
      return;
    }
    navigation.navigate('kidDetail', {
      kidId,
      currentClassId: classId ?? undefined,
      currentClubId: clubId ?? undefined,
    });
  }
  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader title={i18nKeys.QK_KID_INFO} />
      <SingleClassSelector containerStyle={styles.selector} onOk={setSelectedCoc} />
      <CardList
        ListEmptyComponent={<EmptyList isSuccess={selectedCoc !== undefined} />}
        ListHeaderComponent={
          <View style={styles.head}>
            <SearchBar onValueChange={setKeyword} />
            {kidAmount > 0 && selectedCoc && <KidAmount coc={selectedCoc} kidAmount={kidAmount} />}
          </View>
        }
        contentContainerStyle={styles.rows}
        data={kids.data}
        keyExtractor={({ id }, index) => keyExtractor(index, id)}
        onEndReachedThreshold={0.4}
        query={kids}
        renderItem={({ item }) => (
          <RenderListItem
            hideInfZt={hideInfZt}
            isSelectedClassAll={selectedCoc?.type === 'all'}
            item={item}
            onItemPress={open}
          />
        )}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  selector: { backgroundColor: colors.background.primary },
  rows: { paddingTop: 12 },
  head: { gap: 12, paddingHorizontal: 16, marginBottom: 12 },
});
