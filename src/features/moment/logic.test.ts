import { translate, type TextParams } from '@/i18n';
import { findStorageProblem } from './editor/findStorageProblem';
import { findSurplus, hasRoom } from './editor/mediaMode';
import { getMomentReceiverBrief } from './moments';
import type { LocalMomentImage, MomentRecord, MomentVideo } from './types';

const GB = 1024 ** 3;

test.each([
  [GB, 2 * GB, GB, undefined],
  [GB + 1, 3 * GB, 0, 'QK_FILE_SIZE_OUT_OF_RANGE'],
  [0, GB, GB, 'MOMENT_STORAGE_NO_SPACE_LEFT'],
  [2, GB, GB - 1, 'MOMENT_STORAGE_SPACE_NOT_ENOUGH'],
])('%d bytes into %d with %d in use', (total, maxSizeB, totalUsedSizeB, problem) => {
  expect(findStorageProblem(total, { maxSizeB, totalUsedSizeB })?.[0]).toBe(problem);
});

test.each([
  [29, 0, true, undefined],
  [30, 0, false, undefined],
  [31, 0, false, 'MOMENT_ALBUM_IMAGE_MAX_COUNT'],
  [0, 1, false, undefined],
  [0, 2, false, 'MOMENT_ALBUM_VIDEO_MAX_COUNT'],
  [0, 0, true, undefined],
])('%d photos and %d videos', (photoCount, videoCount, isRoomLeft, surplus) => {
  const media = {
    images: Array<LocalMomentImage>(photoCount),
    videos: Array<MomentVideo>(videoCount),
  };
  expect(hasRoom(media)).toBe(isRoomLeft);
  expect(findSurplus(media)).toBe(surplus);
});

test.each([
  [3, '小山は森田、松本、小川に共有'],
  [4, '小山は森田、松本、小川4人に共有'],
])('the line above a moment for %d kids', (receiverTotalCount, line) => {
  const moment = {
    sender: { teacherId: 1, teacherName: '小山' },
    receiverNames: '森田、松本、小川',
    receiverTotalCount,
  } as MomentRecord;
  const toJapanese = (key?: string | null, values?: TextParams) => translate('ja-jp', key, values);
  expect(getMomentReceiverBrief(moment, toJapanese)).toBe(line);
});
