import { links } from '@/platform/links';
import { nursery, signIn } from '@/testing/nursery';
import { openByAttachment, openByUrl } from './opening';
import { uploadFile } from './uploadFiles';

const HOST = 'http://nursery/storage/hidamari';
const REDIRECT = 'http://nursery/anonymous-api/communication/v4/azure/url';

const openUrl = jest.spyOn(links, 'openUrl');
const lastOpened = () => openUrl.mock.lastCall?.[0] ?? '';

test('a stored file opens from its own address', async () => {
  await signIn();
  const result = await uploadFile({ path: 'file:///plan.pdf' }, 'task');
  if (!result.success) throw result.error;
  openByUrl(result.targetUrl);
  expect(lastOpened()).toBe(result.targetUrl);
  const answer = await nursery.fetch(new Request(lastOpened()));
  expect(await answer.text()).toBe('file:///plan.pdf');
  expect(answer.headers.get('content-type')).toBe('application/pdf');
});

test('a file without a version opens through the service, under its name', async () => {
  openByUrl(`${HOST}/container-301/task/letter.pdf`);
  expect(lastOpened()).toBe(`${REDIRECT}/container-301/task%2Fletter.pdf/letter.pdf`);
  openByAttachment({ Url: `${HOST}/old/letter.pdf`, FileName: '園だより 1.pdf' });
  expect(lastOpened()).toBe(
    `${REDIRECT}/old/letter.pdf/%E5%9C%92%E3%81%A0%E3%82%88%E3%82%8A%201.pdf`,
  );
  openByAttachment({ url: '', containerName: 'old', blobName: 'a/letter.pdf', fileName: 'x.pdf' });
  expect(lastOpened()).toBe(`${REDIRECT}/old/a%2Fletter.pdf/x.pdf`);

  const answer = await nursery.fetch(new Request(lastOpened()));
  const address = new URL(answer.headers.get('location') ?? '', 'http://nursery');
  expect((await nursery.fetch(new Request(address))).headers.get('content-type')).toContain('pdf');
});

test('another address is refused at once', () => {
  expect(() => openByUrl('https://example.com/a/b.pdf')).toThrow('Invalid url');
  expect(() => openByAttachment({ url: 'https://example.com/a/b.pdf' })).toThrow('Invalid url');
});
