import { contents, reports } from '@/platform/putFile/index.fake';
import { nursery, signIn } from '@/testing/nursery';
import type { UploadProgress } from '../types';
import { uploadFile, uploadFiles } from './uploadFiles';

const ACCESS = 'GET azure/sas/:count';
const PUT = 'PUT storage/:blob{.+}';
const STORED = /^http:\/\/nursery\/storage\/hidamari\/container-301\/task\/v3\/[\da-f-]{36}(.*)$/;
const pdf = { path: 'file:///cache/1.pdf', fileName: 'Report.PDF' };
const photo = { path: 'file:///cache/2.jpg' };
const text = { path: 'file:///cache/3.txt', fileName: '3.txt' };

/** Whatever of an error can reach an alert, a log or a record. */
const tellAll = (error: unknown) =>
  error instanceof Error ? JSON.stringify(error, Object.getOwnPropertyNames(error)) : '';

beforeEach(() => signIn());

test.each([
  ['Report.PDF', '.pdf', 'application/pdf', 'inline; filename=Report.PDF'],
  [
    'お知らせ 1.docx',
    '.docx',
    'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
    'attachment; filename=%E3%81%8A%E7%9F%A5%E3%82%89%E3%81%9B%201.docx',
  ],
  ['README', '', 'application/octet-stream', 'attachment; filename=README'],
  ['連絡No.3#2', '', 'application/octet-stream', /^attachment; filename=%E9.*No.3%232$/],
  ['', '.jpg', 'image/jpeg', 'inline; filename=a.jpg'],
])('a file named "%s" is stored with its type', async (fileName, extension, type, disposition) => {
  const file = { path: 'file:///cache/a.jpg', fileName };
  const result = await uploadFile(file, 'task');

  const [, end] = STORED.exec(result.success ? result.targetUrl : '') ?? [];
  expect(end).toBe(extension);
  const [request] = nursery.requests(PUT);
  expect(request?.headers).toMatchObject({
    'x-ms-blob-content-type': type,
    'x-ms-blob-content-disposition': expect.stringMatching(disposition),
  });
  const [blob] = Object.values(nursery.data.blobs);
  expect(new TextDecoder().decode(blob?.bytes)).toBe(file.path);
});

test('each file of a batch ends for itself', async () => {
  contents.set(text.path, '');
  nursery.failures.next(PUT, { status: 403 });
  nursery.failures.next(PUT, { cut: true, done: true });
  const progress: UploadProgress[] = [];
  const ended: boolean[] = [];
  const results = await uploadFiles([pdf, photo, text], 'task', {
    onProgress(report, file) {
      if (file === text) progress.push(report);
      throw new Error('A mistake of the screen.');
    },
    onComplete: ({ success }) => ended.push(success),
  });

  expect(results).toMatchObject([
    { file: pdf, success: false, error: { msgKey: 'QK_SERVER_ERROR' } },
    { file: photo, success: false, error: { msgKey: 'QK_NETWORK_ERROR' } },
    { file: text, success: true },
  ]);
  expect(ended).toHaveLength(3);
  expect(ended.filter(Boolean)).toHaveLength(1);
  // Who lists a file from its first report on must hear of an empty one, too.
  expect(progress).toMatchObject([{ loadedBytes: 0, totalBytes: 0 }]);
  expect(nursery.requests(ACCESS)).toHaveLength(1);
  const told = results.map((result) => tellAll(result.success ? undefined : result.error)).join();
  expect(told).toContain('fetch failed');
  expect(told).not.toContain('sig=');
});

test('without an address for each file nothing is sent', async () => {
  const access = { accountName: 'hidamari', containerName: 'container-301', sasToken: 'sig=1' };
  const failures = [
    { cut: true },
    { body: { data: { ...access, guidList: ['a', 'a'] } } },
    { body: { data: { ...access, guidList: ['a'] } } },
    { body: {} },
  ];
  for (const failure of failures) {
    nursery.failures.next(ACCESS, failure);
    const onComplete = jest.fn();
    const results = await uploadFiles([pdf, photo], 'task', { onComplete });
    expect(results.map(({ success }) => success)).toEqual([false, false]);
    expect(onComplete).toHaveBeenCalledTimes(2);
  }
  expect(nursery.requests(PUT)).toEqual([]);
});

test('a stop ends the whole batch, wherever it is', async () => {
  const stop = async (operation: string) => {
    const held = nursery.failures.next(operation, { hold: true });
    const controller = new AbortController();
    const upload = uploadFiles([pdf, photo], 'task', { abortSignal: controller.signal });
    while (nursery.requests(operation).length === 0) await new Promise(setImmediate);
    await new Promise((resolve) => setTimeout(resolve, 20));
    controller.abort();
    const results = await upload;
    held.lift();
    return results.map(({ success }) => success);
  };
  expect(await stop(ACCESS)).toEqual([false, false]);
  expect(nursery.requests(PUT)).toEqual([]);
  // One of the two is held, the other has already arrived.
  expect((await stop(PUT)).filter(Boolean)).toHaveLength(1);
});

test('a storage that has fallen silent ends the batch, one that is slow does not', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const held = nursery.failures.next(PUT, { hold: true });
  const onEnd = jest.fn();
  const upload = uploadFile(pdf, 'task', { onComplete: onEnd });
  while (nursery.requests(PUT).length === 0) await new Promise(setImmediate);
  await jest.advanceTimersByTimeAsync(25_000);
  reports.get(pdf.path)?.(1);
  await jest.advanceTimersByTimeAsync(25_000);
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await upload).toMatchObject({ success: false, error: { msgKey: 'QK_NETWORK_ERROR' } });
  held.lift();
});

test.each([
  [undefined, 'task', "'fileList' and 'module' are required: fileList: undefined, module: task"],
  [[pdf], '', "'fileList' and 'module' are required: "],
  [{}, 'task', "'fileList' must be array: fileList: {}"],
  [[], 'task', "'fileList.length' must be greater than 0: fileList.length = 0"],
])('%j in the folder "%s" is a mistake of the caller', async (files, module, message) => {
  // @ts-expect-error The compiler refuses most of them, too.
  await expect(uploadFiles(files, module)).rejects.toThrow(`Invalid arguments, ${message}`);
  expect(nursery.journal).toEqual([]);
});
