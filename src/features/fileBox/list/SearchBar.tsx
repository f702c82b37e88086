/*
 * Gives the shared search bar the file box's placeholder and margins; the keyword stays with the
 * parent, which must pass each change back in for the field to show it.
 */
import { StyleSheet } from 'react-native';
import { SearchBar as KitSearchBar } from '@/components/SearchBar';
import { i18nKeys } from '@/i18n';

interface SearchBarProps {
  keyword: string;
  onChangeKeyword: (keyword: string) => void;
}

export const SearchBar = ({ keyword, onChangeKeyword }: SearchBarProps) => (
  <KitSearchBar
    containerStyle={styles.bar}
    onValueChange={onChangeKeyword}
    placeholder={i18nKeys.QK_FILE_BOX_KEYWORD_PLACEHOLDER}
    value={keyword}
  />
);

const styles = StyleSheet.create({ bar: { marginHorizontal: 15, marginVertical: 10 } });
