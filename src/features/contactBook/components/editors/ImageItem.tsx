/*
 * Lets a teacher add, preview and remove the pictures of one item, while the list itself stays
 * with the parent. Picked files go through upload, which marks the row busy, waits, uploads and
 * then appends the resulting entries; cloud images already have their URLs and are appended at
 * once. Thumbnails and the preview page share remove, and previewIndex ties the two views
 * together. Both kinds of change leave through onChange as a new list.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { sleep } from '@/common/async';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { FieldRow } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { keyExtractor } from '@/components/List';
import { colors } from '@/components/tokens';
import { useAlertError } from '@/core/errors';
import { useStableCallback } from '@/core/hooks';
import { FileSelector, type FileSelectorHandle, type PickedFile } from '@/features/files';
import { i18nKeys, useTranslate } from '@/i18n';
import type { PictureEntry } from '../../types';
import { uploadPictures } from '../../uploadPictures';
import { PicturePreviewPage } from '../record/PictureGrid';
import { PictureWithDelBtn } from './PictureWithDelBtn';
import type { ItemEditorProps } from './types';

interface ImageItemProps extends ItemEditorProps<PictureEntry> {
  /**
   * The limit for the whole item, counting the pictures it already holds, not a limit for one
   * pick.
   */
  maxRecordCount: number;
  /**
   * Gets true before an upload starts and false once it has ended, whether it succeeded or failed,
   * so the parent can rely on the pair.
   */
  onUploadingChange: (isUploading: boolean) => void;
}

/** The sheet of sources needs a moment to go before the device is kept busy. */
const START_DELAY = 100;
const sources = ['takePhoto', 'selectPhoto', 'selectQKCloudPhoto'];

/** Pictures from the camera, the device or the school album. */
export function ImageItem({
  title,
  headerRight,
  value,
  onChange,
  maxRecordCount,
  onUploadingChange,
}: ImageItemProps) {
  const translate = useTranslate();
  const alertError = useAlertError();
  const selector = useRef<FileSelectorHandle>(null);
  const [isUploading, setIsUploading] = useState(false);
  const [previewIndex, setPreviewIndex] = useState(0);
  const [isPreviewOpen, setIsPreviewOpen] = useState(false);
  // With a maximum of 5 and 3 pictures held this is 2. A list already over the maximum gives 0
  // rather than a negative count, which hides the add button and is also the selector's limit.
  const freePlaces = Math.max(0, maxRecordCount - value.length);

  // An upload ends long after its pick: by then pictures may have been taken out.
  const append = useStableCallback((entries: PictureEntry[]) => onChange([...value, ...entries]));
  // Keeps the local flag, which blocks the add button, in step with the parent's.
  const reportUploading = useStableCallback((isBusy: boolean) => {
    setIsUploading(isBusy);
    onUploadingChange(isBusy);
  });

  // Busy is reported before the delay, so the add button is already disabled while the sheet
  // closes and a second pick cannot start in between. The closing finally clears the flag after an
  // error as well; without it the button would stay disabled.
  function upload(photos: PickedFile[]) {
    reportUploading(true);
    void sleep(START_DELAY)
      .then(() => uploadPictures(photos))
      .then(({ entries, errors }) => {
        // One result can hold both errors and entries. If two of three pictures arrive and one
        // fails, the first error is shown and the two are still appended.
        if (errors.length > 0) alertError({ error: errors[0] });
        if (entries.length > 0) append(entries);
      })
      .catch((error: unknown) => alertError({ error }))
      .finally(() => reportUploading(false));
  }
  function remove(index: number) {
    // Compares places and not URLs, so when the same picture is held twice only the chosen one
    // goes.
    onChange(value.filter((_, place) => place !== index));
    // value is still the list from before the removal, so a length of 1 means that nothing is left
    // to preview.
    if (value.length === 1) setIsPreviewOpen(false);
    // Steps back to the picture before: removing place 2 shows place 1. Removing place 0 stays at
    // 0, where the next picture has moved up.
    setPreviewIndex(Math.max(0, index - 1));
  }
  const photo = translate(i18nKeys.TASK_ATTACHMENT_PHOTO);
  return (
    <FieldRow headerRight={headerRight} isBelow>
      <View style={styles.pictures}>
        {value.map(({ thumbUrl }, index) => (
          <PictureWithDelBtn
            key={keyExtractor(index, thumbUrl)}
            name={`${photo} ${index + 1}`}
            onPress={() => {
              setPreviewIndex(index);
              setIsPreviewOpen(true);
            }}
            onRemove={() => remove(index)}
            thumbUrl={thumbUrl}
          />
        ))}
        {freePlaces > 0 && (
          <Pressable
            accessibilityLabel={`${title} ${translate(i18nKeys.QK_CREATE)}`}
            accessibilityRole="button"
            aria-busy={isUploading}
            disabled={isUploading}
            onPress={() => selector.current?.open()}
            style={({ pressed }) => [styles.add, pressed && styles.pressed]}
          >
            {isUploading ? (
              <ActivityIndicator />
            ) : (
              <Icon color={colors.ui.primary} name="zt-add-image" size={40} />
            )}
          </Pressable>
        )}
      </View>
      <PicturePreviewPage
        imageUrls={value.map(({ imageUrl }) => imageUrl)}
        initIndex={previewIndex}
        onClose={() => setIsPreviewOpen(false)}
        onRemove={remove}
        visible={isPreviewOpen}
      />
      <FileSelector
        ref={selector}
        maxPhotoCountMsg={i18nKeys.CONTACT_BOOK_MAX_IMAGE_COUNT}
        maxPhotos={freePlaces}
        options={sources}
        photoCallback={upload}
        qkCloudImageCallback={(images) =>
          append(
            images.map(({ imageUrl, thumbUrl }) => ({ imageUrl, thumbUrl: thumbUrl || imageUrl })),
          )
        }
      />
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  // The glyph itself begins where the texts do.
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    marginLeft: -8,
  },
  pressed: { opacity: 0.6 },
});
