/*
 * Puts the summary of one category inside a choosable row. It keeps no state of its own: the
 * parent decides whether the row is chosen and what a press does.
 */
import { StyleSheet } from 'react-native';
import { ChoiceRow } from '../sheet';
import type { FileBoxCategory } from '../types';
import { FileCategory } from './FileCategory';

interface CategoryRowProps {
  category: FileBoxCategory;
  isChosen: boolean;
  onPress: () => void;
}

export const CategoryRow = ({ category, isChosen, onPress }: CategoryRowProps) => (
  <ChoiceRow isChosen={isChosen} onPress={onPress} style={styles.row}>
    <FileCategory category={category} containerStyle={styles.category} />
  </ChoiceRow>
);

const styles = StyleSheet.create({ row: { height: 85 }, category: { flex: 1 } });
