import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from '@/components/SafeAreaView';
import { SearchBar } from '@/components/SearchBar';
import { colors } from '@/components/tokens';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { TaskFlatList } from '../components/board/TaskFlatList';

/** Looks for a word in one of the board's lists. */
export function TaskSearch() {
  const navigation = useNavigation();
  const { currentTab } = useRouteParams<'taskSearch'>();
  const [keyword, setKeyword] = useState('');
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
      <TaskFlatList currentTab={currentTab} keyword={keyword} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  bar: { paddingVertical: 8, paddingLeft: 16, backgroundColor: colors.background.primary },
});
