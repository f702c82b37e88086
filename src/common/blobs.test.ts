import {
  AzureStorageModule,
  buildBlobHttpHeaders,
  buildBlobName,
  buildBlobUrl,
  getAzureFileInfo,
  parseBlobUrl,
} from './blobs';
import { buildFileName, getFileExt, getFileNameWithoutExtension } from './files';
import { convertStorageSize, getHumanReadableSizeFromB, getReadableFileSize } from './fileSizes';

const HOST = 'https://account_1.blob.core.windows.net';

test.each([
  [{}, {}, 'notice/v3/G.pdf'],
  [{ module: '' }, {}, 'G.pdf'],
  [{ fileName: 'Report' }, {}, 'notice/v3/G'],
  [{}, { excludeFileExt: true }, 'notice/v3/G'],
  [{}, { excludeModule: true }, 'G.pdf'],
])('a blob of %j with %j is named %s', (parts, options, name) => {
  const file = { module: AzureStorageModule.notice, guid: 'G', fileName: 'Report.PDF', ...parts };
  expect(buildBlobName(file, options)).toBe(name);
  expect(buildBlobUrl({ ...file, baseUri: HOST, containerName: 'c1' }, options)).toBe(
    `${HOST}/c1/${name}`,
  );
});

test('the address of a blob comes apart', () => {
  expect(parseBlobUrl(`${HOST}/container-abc/task/v12/f.png`)).toEqual({
    baseUri: HOST,
    containerName: 'container-abc',
    module: 'task',
    fileName: 'f.png',
    blobName: 'task/v12/f.png',
    azsVersion: 'v12',
  });
  expect(parseBlobUrl(`${HOST}/abc/task/v12/f.png`)).toMatchObject({ module: '', azsVersion: '' });
  expect(parseBlobUrl(`${HOST}/container-abc/task/v3`)).toMatchObject({
    module: 'task',
    azsVersion: '',
  });
  expect(parseBlobUrl(`${HOST}/container-abc/task/old/f.png`).azsVersion).toBe('');
});

test('blobs lie in the cloud unless the build says otherwise', async () => {
  const own = process.env.EXPO_PUBLIC_BLOB_SERVER;
  const getBaseUri = async () => {
    jest.resetModules();
    return (await import('./blobHost')).getBlobBaseUri('acc');
  };
  expect(await getBaseUri()).toBe(own?.replace('{account}', 'acc'));
  delete process.env.EXPO_PUBLIC_BLOB_SERVER;
  expect(await getBaseUri()).toBe('https://acc.blob.core.windows.net');
  process.env.EXPO_PUBLIC_BLOB_SERVER = own;
});

test.each([
  ['http://account.blob.core.windows.net/c/f', 'it is not azure blob storage url: '],
  ['https://blob.core.windows.net.example.jp/c/f', 'it is not azure blob storage url: '],
  [`${HOST}/c`, 'not contains blob name: '],
  [`${HOST}/c/task/`, 'can not end with "/": '],
])('%s is refused', (url, message) => {
  expect(() => parseBlobUrl(url)).toThrow(`Invalid url, ${message}${url}`);
});

test.each([
  [{ Url: `${HOST}/c1/task/v3/a.png`, FileName: 'a b.png' }, 'c1/task%2Fv3%2Fa.png/a%20b.png'],
  [{ containerName: 'c2', blobName: 'x/y', fileName: 'y' }, 'c2/x%2Fy/y'],
  [{ url: `${HOST}/c1/a.png`, fileName: 'y' }, 'c1/a.png/y'],
  [{ url: `${HOST}/c1`, fileName: 'y' }, '//y'],
])('the service redirects to the file %j', (file, params) => {
  expect(getAzureFileInfo(file).params).toBe(params);
});

test.each([
  ['x.MP4', 'application/octet-stream', 'inline; filename=x.MP4'],
  ['x.constructor', 'application/octet-stream', 'attachment; filename=x.constructor'],
  ['表.csv', 'text/csv', 'attachment; filename=%E8%A1%A8.csv'],
  ['a.pdf', 'application/pdf', 'inline; filename=a.pdf'],
])('%s is stored as %s', (fileName, contentType, contentDisposition) => {
  expect(buildBlobHttpHeaders(fileName)).toEqual({ contentType, contentDisposition });
});

test('file names', () => {
  expect([getFileExt('archive.TAR.GZ'), getFileExt('README')]).toEqual(['gz', '']);
  expect(['a.b.c', 'README'].map(getFileNameWithoutExtension)).toEqual(['a.b', 'README']);
  expect([buildFileName('a', 'png'), buildFileName('a', '')]).toEqual(['a.png', 'a']);
});

test('file sizes', () => {
  const sizes = [0, 0.5, 1, 1536, 1024 ** 2, 1024 ** 5, NaN, undefined];
  expect(sizes.map((size) => getReadableFileSize(size))).toEqual([
    '0B',
    '0.50B',
    '1.00B',
    '1.50KB',
    '1.00MB',
    '1.00PB',
    '0B',
    '0B',
  ]);
  expect([getReadableFileSize(1536, 0), getReadableFileSize(1536, -1)]).toEqual(['2KB', '2KB']);
  expect(
    ['0', 1023, 1.5 * 1024 ** 2, 1024 ** 4, undefined, NaN].map(getHumanReadableSizeFromB),
  ).toEqual(['0.00B', '1023.00B', '1.50MB', '1024.00GB', '', '']);
  expect([convertStorageSize(1024 ** 3), convertStorageSize(2, 'mb', 'kb')]).toEqual([1, 2048]);
  expect(() => convertStorageSize(1, 'B', 'bits')).toThrow('param is error');
});
