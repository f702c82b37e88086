import { act, screen, userEvent } from '@testing-library/react-native';
import { links } from '@/platform/links';
import { pdfFailures } from '@/platform/pdf/types';
import { deviceScreen } from '@/platform/screen';
import { findAlert } from '@/testing/alerts';
import { renderWithApp } from '@/testing/nursery';
import { ImageViewer } from './ImageViewer';
import { PdfViewer } from './PdfViewer';
import { VideoPlayer } from './VideoPlayer';

const { alert: box, gallery, pdf } = window.device;
const openPdf = () =>
  renderWithApp(<PdfViewer />, { params: { uri: 'https://a.example', cache: true } });
const fail = (message: string) => act(() => pdf.props().onError(new Error(message)));
const press = (button: string) => act(() => box.press(button));

test('a document that did not arrive is offered once more, from then on without old copies', async () => {
  await openPdf();
  expect(pdf.props().cache).toBe(true);
  await fail('canceled');
  await fail('DownloadFailed:https://a.example');
  await fail('Load pdf failed.');
  expect((await findAlert()).message).toMatch(/再試行/);
  await press('キャンセル');
  expect(box.current()).toBeUndefined();
  await userEvent.press(screen.getByRole('button', { name: '再読み込み' }));
  expect(pdf.props().cache).toBe(false);

  await fail('ネットワーク接続が切れました。');
  await findAlert();
  await press('OK');
  expect(screen.getByText('読み込み中です。')).toBeVisible();
});

test('a document opens elsewhere where the app cannot show it', async () => {
  const open = jest.spyOn(links, 'openUrl');
  await openPdf();
  await fail(pdfFailures.viewer);
  await userEvent.press(screen.getByRole('button', { name: 'ファイルを開く' }));
  expect(open).toHaveBeenLastCalledWith('https://a.example');
});

test('a locked document asks until the password is right', async () => {
  await openPdf();
  const enter = async (password: string) => {
    await userEvent.type(screen.getByPlaceholderText('パスワード'), password);
    await userEvent.press(screen.getByRole('button', { name: 'OK' }));
  };
  await fail('Password required or incorrect password.');
  await enter('wrong');
  expect(pdf.props().password).toBe('wrong');
  expect(screen.queryByPlaceholderText('パスワード')).toBeNull();

  await fail('Password required or incorrect password.');
  expect((await findAlert()).message).toMatch(/パスワードが正しくありません/);
  await press('OK');
  await enter('right');
  expect(pdf.props().password).toBe('right');
});

test('the pictures begin at the chosen one, and the title follows them', async () => {
  const images = [{ url: '1', name: '砂場' }, { url: '2' }, { url: '3', name: '遠足' }];
  await renderWithApp(<ImageViewer />, { params: { images, initImageIndex: 2 } });
  expect(screen.getByText('3 / 3')).toBeVisible();
  expect(screen.getByRole('header')).toHaveTextContent('遠足');
  await act(() => gallery.props().onIndexChange(1));
  expect(screen.getByText('2 / 3')).toBeVisible();
  expect(screen.queryByRole('header')).toBeNull();
});

test('a phone that was turned for a video stands upright again afterwards', async () => {
  const lock = jest.spyOn(deviceScreen, 'lockPortrait');
  const { unmount } = await renderWithApp(<VideoPlayer />, { params: { url: 'a.mp4' } });
  await userEvent.press(screen.getByRole('button', { name: '画面の向きを変える' }));
  expect(lock).not.toHaveBeenCalled();
  await unmount();
  expect(lock).toHaveBeenCalledTimes(1);
});
