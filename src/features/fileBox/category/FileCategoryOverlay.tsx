/*
 * Lets the user pick one category for a file and save it. The pick is kept as an id, from which
 * the category is looked up in the loaded list; that object decides which row is marked, whether
 * OK can be pressed and what is sent. Saving asks for confirmation first, and closes the sheet
 * only once the change has succeeded.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { useAlert } from '@/components/alerts';
import { Failure } from '@/components/LoadState';
import { useOrientationChange } from '@/core/hooks';
import { i18nKeys } from '@/i18n';
import { OverlayContainer } from '../sheet';
import type { FileBoxFile } from '../types';
import { CategoryRow } from './CategoryRow';
import { useFileCategoriesQuery } from './useFileCategoriesQuery';
import { useOperateFileCategory } from './useOperateFileCategory';

interface FileCategoryOverlayProps {
  file: FileBoxFile;
  visible: boolean;
  onClose: () => void;
}

/** The sheet on which an administrator chooses how guardians see a file. */
export function FileCategoryOverlay({ file, visible, onClose }: FileCategoryOverlayProps) {
  const { height } = useOrientationChange();
  const alert = useAlert();
  const { categories, isFetching, error, refetchCategories } = useFileCategoriesQuery(visible);
  const { markFileCategory, isUpdating } = useOperateFileCategory();
  // Starts from the category the file already has. The file is kept beside the id to tell which
  // file the pick belongs to.
  const [choice, setChoice] = useState({ file, id: file.categoryId });
  // Setting state while rendering makes React render again before anything is shown, so a pick for
  // one file never appears on another. The comparison is by identity: a new object for the same
  // file resets the pick too.
  if (choice.file !== file) setChoice({ file, id: file.categoryId });
  // Undefined until the list has loaded, and when no category in it has the chosen id; OK is then
  // disabled.
  const chosen = categories?.find(({ id }) => id === choice.id);

  const save = () =>
    chosen &&
    markFileCategory(file, chosen, () => {
      onClose();
      alert({ message: i18nKeys.QK_FILE_BOX_UPDATE_CATEGORY_SUCCESS });
    });

  return (
    <OverlayContainer
      containerStyle={{ height: height / 2 }}
      isLoading={isUpdating}
      okBtnDisabled={!chosen}
      onClose={onClose}
      onOk={save}
      title={file.name}
      visible={visible}
    >
      <ScrollView accessibilityRole="radiogroup">
        {/* Not above rows that are there: they would move under the thumb. */}
        {isFetching && !categories && <ActivityIndicator size="large" style={styles.spinner} />}
        {error && !categories && !isFetching && (
          <Failure error={error} onRetry={refetchCategories} />
        )}
        {categories?.map((category) => (
          <CategoryRow
            key={category.id}
            category={category}
            isChosen={category === chosen}
            onPress={() => setChoice({ file, id: category.id })}
          />
        ))}
      </ScrollView>
    </OverlayContainer>
  );
}

const styles = StyleSheet.create({ spinner: { marginVertical: 12 } });
