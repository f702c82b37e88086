import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from '@/components/SafeAreaView';
import { SearchBar } from '@/components/SearchBar';
import { colors } from '@/components/tokens';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { NoticeFlatList } from '../components/NoticeFlatList';
import { useNoticeSearch } from '../queries';
import { getStatusByTabKey } from '../tabs';

/** Searches the notices of the tab from which it was opened. */
export function NoticeSearch() {
  const { tabKey } = useRouteParams<'noticeSearch'>();
  const navigation = useNavigation();
  const [keyword, setKeyword] = useState('');
  const found = useNoticeSearch(keyword, getStatusByTabKey(tabKey));
  return (
    <SafeAreaView style={styles.screen}>
      <SearchBar
        autoFocus
        containerStyle={styles.bar}
        onCancel={navigation.goBack}
        onValueChange={setKeyword}
        placeholder={i18nKeys.QK_PLACEHOLDER_SEARCH_BY_KEYWORD}
        showCancelButton
      />
      <NoticeFlatList {...found} tabKey={tabKey} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  bar: { paddingVertical: 8, paddingLeft: 16, backgroundColor: colors.background.primary },
});
