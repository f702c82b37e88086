import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { SafeAreaView } from './SafeAreaView';
import { SearchBar } from './SearchBar';
import { colors } from './tokens';

interface SearchPageProps {
  /** Gets the word while it is typed. */
  onSearch: (keyword: string) => void;
}

/** A screen of its own for a search, with what was found below the word. */
export function SearchPage({ onSearch, children }: PropsWithChildren<SearchPageProps>) {
  const navigation = useNavigation();
  return (
    <SafeAreaView style={styles.screen}>
      <SearchBar
        autoFocus
        containerStyle={styles.bar}
        onCancel={navigation.goBack}
        onValueChange={onSearch}
        placeholder={i18nKeys.QK_PLACEHOLDER_SEARCH_BY_KEYWORD}
        showCancelButton
      />
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  bar: { paddingVertical: 8, paddingLeft: 16, backgroundColor: colors.background.primary },
});
