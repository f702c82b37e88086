/*
 * Draws one page of media being edited: a photo or video gets a delete mark, and the place for
 * adding becomes a dashed button. The page holds only its own tiles, so it works out their place
 * in the whole list from the page number before it reports a deletion. It changes no list itself;
 * adding and deleting are left to the callbacks.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { keyExtractor } from '@/components/List';
import { colors } from '@/components/tokens';
import { useOnce } from '@/features/files';
import { i18nKeys, useTranslate } from '@/i18n';
import { MOMENT_EVERY_PAGE_MEDIA_COUNT } from '../../constants';
import type { AnyMomentImage, AnyMomentVideo } from '../../types';
import { MediaPage, MediaTile } from './MediaTile';

/** A photo or a video, or the place where one more can be added. */
export type EditorTile = AnyMomentImage | AnyMomentVideo | { isAddBtn: true };

interface AddSliderItemProps {
  /**
   * Counts from 0, so the first page begins at index 0 of the whole list.
   */
  pageIndex: number;
  pageWidth: number;
  /** What stands on the page. */
  item: EditorTile[];
  handleAdd: () => void;
  /** Gets the place in the whole list. */
  handleDelete: (index: number) => void;
}

/** A page of photos or of videos that can be taken out. */
export function AddSliderItem({
  pageIndex,
  pageWidth,
  item,
  handleAdd,
  handleDelete,
}: AddSliderItemProps) {
  const translate = useTranslate();
  // An index is fixed at render, and after a deletion the next tile moves into that place.
  // Deleting therefore goes through once, while adding does not.
  const once = useOnce();
  return (
    <MediaPage pageWidth={pageWidth}>
      {item.map((tile, place) => {
        // Has to come first, since this tile has neither thumb nor url; the check also narrows the
        // type for the lines below. Its fixed key allows one such tile on a page.
        if ('isAddBtn' in tile) {
          return (
            <MediaTile key="add">
              <Pressable
                accessibilityLabel={translate(i18nKeys.QK_CREATE)}
                accessibilityRole="button"
                onPress={handleAdd}
                style={({ pressed }) => [styles.add, pressed && styles.pressed]}
              >
                <Icon color={colors.ui.primary} name="zp-add" size={40} />
              </Pressable>
            </MediaTile>
          );
        }
        // With 9 to a page, place 2 on page 1 would be 1 * 9 + 2 = 11, and its label would say 12.
        // This holds only while the pages before are full.
        const index = pageIndex * MOMENT_EVERY_PAGE_MEDIA_COUNT + place;
        // The type does not promise a thumb on each tile, hence the check with in; a missing or
        // empty one falls back to url. The result also goes into the key.
        const source = ('thumb' in tile && tile.thumb) || tile.url;
        return (
          <MediaTile key={keyExtractor(index, source)} source={source}>
            <Pressable
              accessibilityLabel={`${translate(i18nKeys.QK_DELETE)} ${index + 1}`}
              accessibilityRole="button"
              hitSlop={11}
              onPress={() => once(() => handleDelete(index))}
              style={styles.delete}
            >
              <Image source={require('~assets/img/delete.png')} style={styles.mark} />
            </Pressable>
          </MediaTile>
        );
      })}
    </MediaPage>
  );
}

const styles = StyleSheet.create({
  add: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    margin: 1,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.ui.primary,
    borderRadius: 3,
    backgroundColor: colors.background.primary,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  delete: { position: 'absolute', top: 4, right: 4 },
  mark: { width: 22, height: 22 },
});
