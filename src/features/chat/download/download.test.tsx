import { act, waitFor } from '@testing-library/react-native';
import { files } from '@/platform/downloads/index.fake';
import { findAlert } from '@/testing/alerts';
import { nursery, renderHookWithApp } from '@/testing/nursery';
import { extractFileNameFromDownloadUrl, getSafeFileName } from './fileNames';
import { useFileDownload } from './useFileDownload';

const { alert: box } = window.device;
const HOST = 'https://files.example/a';
const withDisposition = (value: string) =>
  `${HOST}/b.txt?response-content-disposition=${encodeURIComponent(value)}`;
const made = expect.stringMatching(/^download_\d{13}$/);

test.each<[string, unknown]>([
  [
    withDisposition("attachment; filename=x.pdf; filename*=UTF-8''%E8%B3%87%E6%96%99.pdf"),
    '資料.pdf',
  ],
  [withDisposition('attachment; filename="plan 1.pdf"'), 'plan 1.pdf'],
  [withDisposition("attachment; filename*=UTF-8''%E8%B3"), made],
  [`${HOST}/%E8%B3%87%E6%96%99.xlsx?x=1`, '資料.xlsx'],
  [
    `${HOST}/b?response-content-type=Application%2FPDF%3B%20charset%3Dx`,
    expect.stringMatching(/^download_\d{13}\.pdf$/),
  ],
  [`${HOST}/b?response-content-type=constructor`, made],
  [`${HOST}/b?%=1&response-content-type=application%2Fpdf`, made],
  ['b.txt', made],
])('%s has its name', (url, name) => {
  expect(extractFileNameFromDownloadUrl(url)).toEqual(name);
});

test('no name leads out of the folder', () => {
  expect(getSafeFileName(withDisposition('attachment; filename="../../app.db"'))).toBe('app.db');
  expect(getSafeFileName(withDisposition('attachment; filename="a/.."'))).toEqual(made);
});

const url =
  'http://nursery/chat-page/files/plan?response-content-disposition=x%3B%20filename%3Dplan.txt';
const start = async () => {
  const { result } = await renderHookWithApp(useFileDownload);
  await act(async () => void result.current.onFileDownload(url));
  return result;
};

beforeEach(() => files.clear());

test('a saved file can be opened', async () => {
  const result = await start();
  expect(await findAlert()).toMatchObject({ title: 'ダウンロード完了', message: 'plan.txt' });
  expect(result.current).toMatchObject({ showProgress: false, downloadProgress: 100 });
  expect([...files.keys()]).toEqual(['/documents/plan.txt']);
});

test('an error page is neither kept nor called a success', async () => {
  nursery.failures.next('GET /chat-page/files/plan', { status: 403, body: {} });
  await start();
  expect((await findAlert()).message).toBe('ファイルのダウンロードに失敗しました。');
  expect(files.size).toBe(0);
});

test('a cancelled download ends without a word', async () => {
  const slow = nursery.failures.next('GET /chat-page/files/plan', { hold: true });
  const result = await start();
  await waitFor(() => expect(nursery.requests('GET /chat-page/files/plan')).toHaveLength(1));
  result.current.cancelDownloadFn.current();
  slow.lift();
  await waitFor(() => expect(result.current.showProgress).toBe(false));
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
  expect(box.current()).toBeUndefined();
  expect(files.size).toBe(0);
});
