import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, column } from '@/components/tokens';
import { useOrientationChange } from '@/core/hooks';
import { IMAGE_MAX_COUNT } from '@/features/album';
import type { FileSelectorHandle } from '@/features/files';
import { AddSliderItem, type EditorTile } from '../components/media/AddSliderItem';
import { MediaSlider } from '../components/media/MediaSlider';
import { MomentFileSelector } from '../components/media/MomentFileSelector';
import { getMediaMode, hasRoom, sources } from './mediaMode';
import type { MomentForm } from './momentForm';

interface MediaFieldProps {
  form: MomentForm;
  change: (getChanges: (form: MomentForm) => Partial<MomentForm>) => void;
}

const without = <Media,>(list: Media[], index: number) => list.filter((_, at) => at !== index);

/** The photos or the video of the moment, with the place where more can be added. */
export function MediaField({ form, change }: MediaFieldProps) {
  const { width } = useOrientationChange();
  const selector = useRef<FileSelectorHandle>(null);
  const pageWidth = Math.min(width, column.form.maxWidth);
  const tiles: EditorTile[] = [
    ...form.images,
    ...form.videos,
    ...(hasRoom(form) ? [{ isAddBtn: true } as const] : []),
  ];
  return (
    <View style={styles.ground}>
      <MediaSlider
        medias={tiles}
        pageWidth={pageWidth}
        renderItem={(page) => (
          <AddSliderItem
            {...page}
            handleAdd={() => selector.current?.open()}
            handleDelete={(index) =>
              change(({ images, videos }) =>
                images.length > 0
                  ? { images: without(images, index) }
                  : { videos: without(videos, index) },
              )
            }
            pageWidth={pageWidth}
          />
        )}
      />
      <MomentFileSelector
        maxPhotos={IMAGE_MAX_COUNT - form.images.length}
        options={sources[getMediaMode(form)]}
        photoCallback={(photos) => change(({ images }) => ({ images: [...images, ...photos] }))}
        ref={selector}
        videoCallback={(added) => change(({ videos }) => ({ videos: [...videos, ...added] }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: colors.background.primary } });
