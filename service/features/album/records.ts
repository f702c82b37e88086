import type { QKCloudImage, QKCloudTag, QKCloudVideo } from '@/features/album/types';
import { dayFrom } from '../../data/dates.ts';
import type { Start } from '../../data/shared.ts';
import { sampleUrl } from '../../samples.ts';

interface StoredPicture extends QKCloudImage {
  institutionId: number;
  uploadedAt: string;
  tagIds: number[];
}

interface StoredVideo extends QKCloudVideo {
  institutionId: number;
}

export const albumTags: QKCloudTag[] = [
  '春の遠足',
  '運動会',
  'お誕生会',
  '製作',
  '給食',
  '下書き',
].map((name, index) => {
  return { id: index + 1, code: index + 1, name, remark: '', isDisplay: name !== '下書き' };
});

/** More than one page of each, the newest first. */
export function createAlbum({ random, today, institutions }: Start) {
  const pictures: StoredPicture[] = institutions.flatMap((institution) =>
    Array.from({ length: 60 }, (_, index) => {
      const imageUrl = sampleUrl(institution, 'moment', `photo-${index + 1}.jpg`);
      return {
        id: institution.id * 1000 + index,
        institutionId: institution.id,
        imageUrl,
        thumbUrl: random.chance(0.9) ? imageUrl : '',
        imageSize: { width: 1600, height: 1200 },
        uploadedAt: dayFrom(today, -2 * index, 16, random.between(0, 59)).toISOString(),
        tagIds: random.chance(0.6) ? [random.between(1, 5)] : [],
      };
    }),
  );
  const videos: StoredVideo[] = institutions.flatMap((institution) =>
    Array.from({ length: 40 }, (_, index) => ({
      id: institution.id * 1000 + index,
      institutionId: institution.id,
      videoUrl: sampleUrl(institution, 'moment', 'film.mp4'),
      thumb: sampleUrl(institution, 'moment', `photo-${index + 61}.jpg`),
      duration: 3,
      transcodeSucceed: index % 5 !== 0,
    })),
  );
  return { pictures, videos };
}
