import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAlert } from '@/components/alerts';
import { SheetRow } from '@/components/BottomSheet';
import { Loaded } from '@/components/Loaded';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { CategoryStatus, PublicPeriod, PublicScope } from '../category';
import { useOperateFileCategory } from '../mutations/useOperateFileCategory';
import { useFileCategoriesQuery } from '../queries';
import type { FileBoxCategory, FileBoxFile } from '../types';
import { OverlayContainer } from './OverlayContainer';

interface FileCategoryOverlayProps {
  file: FileBoxFile;
  visible: boolean;
  onClose: () => void;
}

/** The sheet on which an administrator chooses how guardians see a file. */
export function FileCategoryOverlay({ file, visible, onClose }: FileCategoryOverlayProps) {
  const alert = useAlert();
  const { categories, refetchCategories, ...state } = useFileCategoriesQuery(visible);
  const { markFileCategory, isUpdating } = useOperateFileCategory();
  const [tickedId, setTickedId] = useState<number>();
  const chosen = categories?.find(({ id }) => id === (tickedId ?? file.categoryId));

  function close() {
    setTickedId(undefined);
    onClose();
  }
  const save = () =>
    chosen &&
    markFileCategory(file, chosen, () => {
      close();
      alert({ message: i18nKeys.QK_FILE_BOX_UPDATE_CATEGORY_SUCCESS });
    });

  return (
    <OverlayContainer
      disabled={!chosen}
      height="50%"
      loading={isUpdating}
      onClose={close}
      onOk={save}
      title={file.name}
      visible={visible}
    >
      <ScrollView accessibilityRole="radiogroup">
        <Loaded query={{ ...state, data: categories, refetch: refetchCategories }}>
          {(list) =>
            list.map((category) => (
              <SheetRow
                key={category.id}
                isChosen={category === chosen}
                onPress={() => setTickedId(category.id)}
                title={<FileCategory category={category} />}
              />
            ))
          }
        </Loaded>
      </ScrollView>
    </OverlayContainer>
  );
}

function FileCategory({ category }: { category: FileBoxCategory }) {
  const { name, status, publicStartTime, publicEndTime, ...scope } = category;
  return (
    <View style={styles.category}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <CategoryStatus status={status} />
      {(publicStartTime || publicEndTime) && (
        <PublicPeriod
          publicEndTime={publicEndTime}
          publicStartTime={publicStartTime}
          textStyle={styles.detail}
        />
      )}
      <PublicScope {...scope} containerStyle={styles.scope} textStyle={styles.detail} />
    </View>
  );
}

const styles = StyleSheet.create({
  // All rows are as high as one with a period.
  category: { alignItems: 'flex-start', justifyContent: 'center', gap: 1, minHeight: 68 },
  name: { fontWeight: font.weight.bold },
  // Else a long one would run on below the tick.
  scope: { maxWidth: '100%' },
  detail: { color: colors.text.secondary, fontSize: font.size.xs },
});
