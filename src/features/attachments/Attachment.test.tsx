import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { links } from '@/platform/links';
import { renderWithApp } from '@/testing/nursery';
import { Attachment } from './Attachment';
import type { AttachmentRecord } from './types';

const HOST = 'http://nursery/storage/hidamari/container-301/notice/v3';
const REDIRECT = 'http://nursery/anonymous-api/communication/v4/azure/url/container-301';
const toAddress = (name: string, blob = name) => `${REDIRECT}/notice%2Fv3%2F${blob}/${name}`;

const attachments: AttachmentRecord[] = [
  { fileName: 'Plan.PDF', url: `${HOST}/Plan.PDF`, size: 1024 * 1024 },
  { fileName: 'a.jpg', url: `${HOST}/a.jpg`, size: 512 * 1024 },
  {
    fileName: 'b.PNG',
    url: '',
    containerName: 'container-301',
    blobName: 'notice/v3/7.png',
    size: 0,
  },
  { fileName: 'old', url: 'https://example.com/old', size: 5 },
];
const { actionSheet } = window.device;

async function press(name: RegExp) {
  await userEvent.press(screen.getByRole('button', { name }));
  return waitFor(() => {
    const sheet = actionSheet.current();
    if (!sheet) throw new Error('No sheet shows.');
    return sheet.options;
  });
}

test('files open inside the app where it can show them', async () => {
  const { opened } = await renderWithApp(<Attachment attachments={attachments} />);
  expect(screen.getByText('4 個の添付ファイル（1.50MB）')).toBeVisible();

  expect(await press(/Plan/)).toEqual(['アプリの中で表示する', 'ファイルを開く', 'キャンセル']);
  actionSheet.choose('アプリの中で表示する');
  await press(/b\.PNG/);
  actionSheet.choose('アプリの中で表示する');
  await waitFor(() =>
    expect(opened).toEqual([
      {
        name: 'pdfViewer',
        params: { fileName: 'Plan.PDF', uri: toAddress('Plan.PDF'), cache: true },
      },
      {
        name: 'imageViewer',
        params: {
          images: [
            { name: 'a.jpg', url: toAddress('a.jpg') },
            { name: 'b.PNG', url: toAddress('b.PNG', '7.png') },
          ],
          initImageIndex: 1,
        },
      },
    ]),
  );
});

test('other files open elsewhere, also those that lie outside the storage', async () => {
  const openUrl = jest.spyOn(links, 'openUrl');
  await renderWithApp(<Attachment attachments={attachments} />);
  expect(await press(/old/)).toEqual(['ファイルを開く', 'キャンセル']);
  actionSheet.choose('ファイルを開く');
  await waitFor(() => expect(openUrl.mock.calls).toEqual([['https://example.com/old']]));
});
