import { CurrentConfig } from '@/core/config';
import { storage } from '@/platform/storage';
import { clearTestLogs, getTestLogs, getTestLogsWriter } from './testLog';

const STORAGE_KEY = 'quendolark_teacher_test_log';

afterEach(clearTestLogs);

test('lines keep the order of the calls and say when, by whom and what', async () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 2, 14, 3, 3, 45) });
  const writeNav = getTestLogsWriter('FCM');
  const writeChat = getTestLogsWriter('Chat');
  await Promise.all([
    writeNav('nav ready.'),
    writeChat('got', { count: 3 }),
    writeNav(1, undefined),
  ]);
  jest.useRealTimers();

  expect(await getTestLogs()).toEqual([
    '14:03:03.045 [FCM] nav ready.',
    '14:03:03.045 [Chat] got {"count":3}',
    '14:03:03.045 [FCM] 1 ',
  ]);
});

test('the log holds the newest 500 lines', async () => {
  await storage.set(
    STORAGE_KEY,
    JSON.stringify(Array.from({ length: 500 }, (_, line) => `${line}`)),
  );
  await getTestLogsWriter('FCM')('new');

  const lines = await getTestLogs();
  expect([lines.length, lines[0], lines.at(-1)]).toEqual([500, '1', expect.stringMatching(/new$/)]);
});

test.each(['no JSON', '5'])('a damaged log (%s) starts anew', async (damaged) => {
  await storage.set(STORAGE_KEY, damaged);
  expect(await getTestLogs()).toEqual([]);
  expect(await storage.get(STORAGE_KEY)).toBeNull();
});

test('a write that fails disturbs neither its caller nor the next line', async () => {
  const write = getTestLogsWriter('FCM');
  const circular: Record<string, unknown> = {};
  circular.self = circular;
  const set = jest.spyOn(storage, 'set').mockRejectedValueOnce(new Error('full'));
  await Promise.all([write(circular), write('lost'), write('kept')]);
  set.mockRestore();

  expect(await getTestLogs()).toEqual([expect.stringMatching(/kept$/)]);
});

test.each(['prod', 'emu'])('a build for "%s" keeps no log', async (serverName) => {
  const config = jest.replaceProperty(CurrentConfig, 'SERVER_NAME', serverName);
  await getTestLogsWriter('FCM')('secret');
  expect(await getTestLogs()).toEqual([]);
  config.restore();
  expect(await getTestLogs()).toEqual([]);
});
