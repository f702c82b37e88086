import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { FileSelector, type FileSelectorHandle, type FileSelectorProps } from '@/features/files';
import { nursery, renderWithApp, settle, signIn } from '@/testing/nursery';
import { bodies } from '@/testing/openAs';

const IMAGES = 'POST qk-cloud/image/zt/list';
const VIDEOS = 'POST media/zt/video/list';
const { actionSheet, alert } = window.device;

const tile = (index: number) => screen.getByRole('checkbox', { name: new RegExp(` ${index}$`) });
const tick = (index: number) => userEvent.press(tile(index));
const next = () => screen.getByRole('button', { name: /^次へ/ });

async function openAlbum(kind: '写真' | '動画', props: FileSelectorProps) {
  const ref = createRef<FileSelectorHandle>();
  await signIn();
  await renderWithApp(<FileSelector ref={ref} {...props} />);
  await act(() => ref.current?.open());
  await act(() => actionSheet.choose(`VAzadeから${kind}を選択`));
  await waitFor(() => tile(1));
}

test('pictures are handed over in the order of the ticks, up to the limit', async () => {
  const qkCloudImageCallback = jest.fn();
  const maxPhotoCountMsg = 'CONTACT_BOOK_MAX_IMAGE_COUNT';
  await openAlbum('写真', { qkCloudImageCallback, maxPhotos: 2, maxPhotoCountMsg });
  expect(next()).toBeDisabled();
  for (const index of [3, 1, 2]) await tick(index);
  await waitFor(() => expect(alert.current()?.message).toBe('写真枚数の上限に達しました。'));
  await act(() => alert.press('OK'));
  await tick(3);
  await tick(2);
  expect(next()).toHaveAccessibleName('次へ（2件）');

  await userEvent.press(next());
  const [first, second] = nursery.data.album.pictures;
  expect(qkCloudImageCallback).toHaveBeenCalledWith([
    expect.objectContaining({ id: first?.id }),
    expect.objectContaining({ id: second?.id }),
  ]);
  expect(screen.queryByRole('button', { name: /^次へ/ })).toBeNull();
});

test('a further page leaves the ticks alone, a filter does not', async () => {
  await openAlbum('写真', { maxPhotos: 9 });
  await tick(1);
  await waitFor(() => expect(bodies(IMAGES)).toHaveLength(2));
  await waitFor(() => tile(40));
  expect(next()).toHaveAccessibleName('次へ（1件）');

  await userEvent.press(screen.getByRole('button', { name: 'フィルター' }));
  await userEvent.press(await screen.findByRole('checkbox', { name: '<未設定>' }));
  expect(screen.queryByRole('checkbox', { name: '下書き' })).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: '検索' }));
  await waitFor(() => expect(next()).toBeDisabled());
  expect(bodies(IMAGES)).toMatchObject([
    { pageIndex: 0, tagIds: [], uploadStartDate: null },
    { pageIndex: 1 },
    { pageIndex: 0, tagIds: ['-2'] },
  ]);
});

test('videos that cannot be played yet do not show, yet all pages can be reached', async () => {
  for (const [index, video] of nursery.data.album.videos.entries()) {
    video.transcodeSucceed = index >= 36;
  }
  await openAlbum('動画', {});
  expect(screen.getAllByRole('checkbox')).toHaveLength(4);
  expect(bodies(VIDEOS)).toEqual([
    { page: 1, pageCount: 36 },
    { page: 2, pageCount: 36 },
  ]);
});

test('an album whose last page is full is asked once for what follows', async () => {
  const { videos } = nursery.data.album;
  videos.length = 36;
  Object.assign(videos[0] ?? {}, { transcodeSucceed: false });
  await openAlbum('動画', {});
  await settle();
  expect(bodies(VIDEOS)).toHaveLength(2);
});
