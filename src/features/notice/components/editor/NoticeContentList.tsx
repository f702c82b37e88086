import { type ComponentProps, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Icon } from '@/components/Icon';
import { colors } from '@/components/tokens';
import { useActionSheet } from '@/components/useActionSheet';
import {
  deleteByUrls,
  FileSelector,
  type FileSelectorHandle,
  type PickedFile,
} from '@/features/files';
import { i18nKeys, useTranslate } from '@/i18n';
import type { NoticeContentBlock } from '../../types';
import { NoticeContentItem } from './NoticeContentItem';

const MAX_TEXTS = 10;
const sources = ['takePhoto', 'selectPhoto'];

interface AddButtonProps {
  icon: ComponentProps<typeof Icon>['name'];
  /** A text key. */
  label: string;
  onPress: () => void;
}

function AddButton({ icon, label, onPress }: AddButtonProps) {
  const translate = useTranslate();
  return (
    <Pressable
      accessibilityLabel={translate(label)}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.add, pressed && styles.pressed]}
    >
      <Icon color={colors.ui.primary} name={icon} size={40} />
    </Pressable>
  );
}

export interface NoticeContentListProps {
  selected: readonly NoticeContentBlock[];
  /** Gets what to do with the newest list: a picture may have arrived since the last drawing. */
  onSelectedChange: (change: (blocks: NoticeContentBlock[]) => NoticeContentBlock[]) => void;
  /** A picture is on its way into the body. */
  isImageUploading: boolean;
  onImageSelected: (file: PickedFile) => void;
}

/** The body of a notice, piece by piece. */
export function NoticeContentList({
  selected,
  onSelectedChange,
  isImageUploading,
  onImageSelected,
}: NoticeContentListProps) {
  const translate = useTranslate();
  const photos = useRef<FileSelectorHandle>(null);
  const { showActionSheetWithOptions } = useActionSheet();
  const textCount = selected.filter(({ type }) => type === 'text').length;

  const move = (index: number, to: number) =>
    onSelectedChange((blocks) =>
      blocks.toSpliced(index, 1).toSpliced(to, 0, ...blocks.slice(index, index + 1)),
    );
  function remove(index: number) {
    const block = selected[index];
    if (block?.type === 'image') deleteByUrls([block.content.url]);
    onSelectedChange((blocks) => blocks.toSpliced(index, 1));
  }
  function handleMoreOperation(index: number) {
    const texts = [
      i18nKeys.QK_MOVE_UP,
      i18nKeys.QK_MOVE_DOWN,
      i18nKeys.QK_DELETE,
      i18nKeys.QK_CANCEL,
    ];
    const actions = [
      () => move(index, index - 1),
      () => move(index, index + 1),
      () => remove(index),
    ];
    showActionSheetWithOptions(
      {
        options: texts.map((text) => translate(text)),
        cancelButtonIndex: 3,
        destructiveButtonIndex: 2,
        disabledButtonIndices: [
          ...(index === 0 ? [0] : []),
          ...(index === selected.length - 1 ? [1] : []),
        ],
      },
      (chosen = 3) => actions[chosen]?.(),
    );
  }

  return (
    <View style={styles.list}>
      {selected.map((item, index) => (
        <NoticeContentItem
          key={index}
          handleMoreOperation={handleMoreOperation}
          index={index}
          item={item}
          itemValueChange={(place, block) =>
            onSelectedChange((blocks) => blocks.map((old, at) => (at === place ? block : old)))
          }
        />
      ))}
      {isImageUploading && <ActivityIndicator color={colors.ui.primary} />}
      <View style={styles.adding}>
        {textCount < MAX_TEXTS && (
          <AddButton
            icon="zt-add-text"
            label={i18nKeys.NOTICE_INPUT_CONTENT_LABEL}
            onPress={() => {
              if (isImageUploading) return;
              onSelectedChange((blocks) => [...blocks, { type: 'text', content: '' }]);
            }}
          />
        )}
        <AddButton
          icon="zt-add-image"
          label={i18nKeys.FILE_ACTION_SELECT_PHOTO}
          onPress={() => {
            if (!isImageUploading) photos.current?.open();
          }}
        />
      </View>
      <FileSelector
        ref={photos}
        options={sources}
        photoCallback={([photo]) => {
          if (photo) onImageSelected(photo);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  adding: { flexDirection: 'row', gap: 10 },
  add: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.line.primary,
    borderRadius: 8,
  },
  pressed: { backgroundColor: colors.background.blueItem },
});
