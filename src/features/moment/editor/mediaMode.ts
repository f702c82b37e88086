import { IMAGE_MAX_COUNT, VIDEO_MAX_COUNT } from '@/features/album';
import { i18nKeys } from '@/i18n';
import type { MomentSource } from '../components/media/MomentFileSelector';
import type { MomentMedia } from './momentForm';

type MediaMode = 'image' | 'video' | 'any';

/** A moment shows photos or a video, never both. */
export function getMediaMode({ images, videos }: MomentMedia): MediaMode {
  if (images.length > 0) return 'image';
  return videos.length > 0 ? 'video' : 'any';
}

export const sources: Record<MediaMode, MomentSource[] | undefined> = {
  image: ['takePhoto', 'selectPhoto', 'selectQKCloudPhoto'],
  video: ['takeVideo', 'selectVideo', 'selectQKCloudVideo'],
  any: undefined,
};

const isOver = (media: MomentMedia, room: number) =>
  ({
    image: media.images.length + room > IMAGE_MAX_COUNT,
    video: media.videos.length + room > VIDEO_MAX_COUNT,
    any: false,
  })[getMediaMode(media)];

export const hasRoom = (media: MomentMedia) => !isOver(media, 1);

/** Some windows for photos do not keep to the number that is left. */
export function findSurplus(media: MomentMedia): string | undefined {
  if (!isOver(media, 0)) return undefined;
  return getMediaMode(media) === 'image'
    ? i18nKeys.MOMENT_ALBUM_IMAGE_MAX_COUNT
    : i18nKeys.MOMENT_ALBUM_VIDEO_MAX_COUNT;
}
