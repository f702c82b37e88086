import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { column } from '@/components/tokens';
import { useOrientationChange } from '@/core/hooks';
import { IMAGE_MAX_COUNT } from '@/features/album';
import type { FileSelectorHandle } from '@/features/files';
import { AddSliderItem, type EditorTile } from '../components/media/AddSliderItem';
import { MediaSlider } from '../components/media/MediaSlider';
import { MomentFileSelector } from '../components/media/MomentFileSelector';
import { getMediaMode, hasRoom, sources } from './mediaMode';
import type { MomentMedia } from './momentForm';

interface MediaFieldProps {
  media: MomentMedia;
  /** What comes after a while, as a photo of the camera, is added to the media as they are then. */
  change: (edit: (media: MomentMedia) => Partial<MomentMedia>) => void;
}

const PADDING = 15;
/** Beside the photos, with those of the page. */
const MARGINS = 2 * (16 + PADDING);

const without = <Media,>(list: Media[], index: number) => list.filter((_, at) => at !== index);

/** The photos or the video of the moment, with the place where more can be added. */
export function MediaField({ media, change }: MediaFieldProps) {
  const { width } = useOrientationChange();
  const selector = useRef<FileSelectorHandle>(null);
  const pageWidth = Math.min(width, column.form.maxWidth) - MARGINS;
  const tiles: EditorTile[] = [
    ...media.images,
    ...media.videos,
    ...(hasRoom(media) ? [{ isAddBtn: true } as const] : []),
  ];
  return (
    <View style={styles.frame}>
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
        maxPhotos={IMAGE_MAX_COUNT - media.images.length}
        options={sources[getMediaMode(media)]}
        photoCallback={(photos) => change(({ images }) => ({ images: [...images, ...photos] }))}
        ref={selector}
        videoCallback={(added) => change(({ videos }) => ({ videos: [...videos, ...added] }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { padding: PADDING } });
