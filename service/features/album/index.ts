import { operation } from '../../operations.ts';
import { newId, ofInstitution, omit, pageOf } from '../../records.ts';
import { either, instant, listOf, nullable, number, oneOf, text } from '../../shapes.ts';
import { albumTags, createAlbum } from './records.ts';

const size = { width: number, height: number };
/** Stands for the pictures without a tag. */
const NO_TAG = '-2';

/** Pictures and videos of the whole institution, from which the moments are made. */
export const records = { album: createAlbum };

export const operations = [
  operation('POST /api/sns/v4/qk-cloud/image/zt/list', {
    body: {
      limit: oneOf(36),
      pageIndex: number,
      tagIds: listOf(either(number, oneOf(NO_TAG))),
      uploadStartDate: nullable(instant),
      uploadEndDate: nullable(instant),
    },
    answer: ({ data, institution, body }) => {
      const { tagIds, uploadStartDate, uploadEndDate } = body;
      const rows = ofInstitution(data.album.pictures, institution)
        .filter(({ uploadedAt }) => !uploadStartDate || uploadedAt >= uploadStartDate)
        .filter(({ uploadedAt }) => !uploadEndDate || uploadedAt <= uploadEndDate)
        .filter(
          (picture) =>
            tagIds.length === 0 ||
            (picture.tagIds.length === 0 && tagIds.includes(NO_TAG)) ||
            picture.tagIds.some((id) => tagIds.includes(id)),
        )
        .map((picture) => omit(picture, 'institutionId', 'uploadedAt', 'tagIds'));
      return { data: { rows: pageOf(rows, body.pageIndex, body.limit) } };
    },
  }),

  operation('GET /api/sns/v4/qk-cloud/tag/zt', { answer: () => ({ data: albumTags }) }),

  operation('POST /api/sns/v4/qk-cloud/image/batch-add', {
    body: {
      files: listOf({
        fileName: text,
        imageUrl: text,
        thumbUrl: text,
        fileSize: number,
        imageSize: size,
      }),
      teacherName: text,
      tagIds: listOf(number),
    },
    answer: ({ data, institution, body, now }) => {
      const { pictures } = data.album;
      const added = body.files.map(({ imageUrl, thumbUrl, imageSize }, index) => ({
        id: newId(pictures) + index,
        institutionId: institution.id,
        imageUrl,
        thumbUrl,
        imageSize,
        uploadedAt: now.toISOString(),
        tagIds: body.tagIds,
      }));
      pictures.unshift(...added);
      return {
        data: added.map((picture) => omit(picture, 'institutionId', 'uploadedAt', 'tagIds')),
      };
    },
  }),

  operation('POST /api/sns/v4/media/zt/video/list', {
    body: { page: number, pageCount: oneOf(36) },
    answer: ({ data, institution, body }) => {
      const videos = ofInstitution(data.album.videos, institution).map((video) =>
        omit(video, 'institutionId'),
      );
      return { data: { list: pageOf(videos, body.page - 1, body.pageCount) } };
    },
  }),

  operation('POST /api/sns/v4/media/zt/video', {
    body: {
      videoType: oneOf(1, 2),
      videoName: text,
      duration: number,
      fileSize: number,
      videoUrl: text,
      thumb: text,
    },
    answer: ({ data, institution, body: { videoUrl, thumb, duration } }) => {
      const id = newId(data.album.videos);
      const place = { id, institutionId: institution.id };
      data.album.videos.unshift({ ...place, videoUrl, thumb, duration, transcodeSucceed: false });
      return { data: id };
    },
  }),
];
