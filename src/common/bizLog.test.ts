import type * as BizLog from './bizLog';

let bizLog: typeof BizLog;
let records: Record<string, unknown>[];

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-05-01T08:30:00Z') });
  jest.isolateModules(() => {
    bizLog = require('./bizLog');
  });
  records = [];
});

function install(writeLog: (record: object) => unknown = () => undefined) {
  let call = 0;
  bizLog.initBizLog(
    () => ({ client: 'ZT', institutionId: (call += 1) }),
    (record) => {
      records.push({ ...record });
      return writeLog(record);
    },
  );
}

test('an operation is written as a start and an end record of one id', async () => {
  install();
  const logBizEnd = bizLog.logBizStart('連絡帳', '削除', { 操作: '削除', 日: undefined }, [1]);
  expect(records).toStrictEqual([
    {
      client: 'ZT',
      institutionId: 1,
      guid: expect.stringMatching(
        /^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/,
      ),
      module: '連絡帳',
      operation: '削除',
      jsonData: [1],
      startContent: '{"操作":"削除"}',
      startTime: new Date('2024-05-01T08:30:00Z'),
    },
  ]);

  jest.setSystemTime(new Date('2024-05-01T08:31:00Z'));
  await logBizEnd({ 結果: '成功' });
  expect(records[1]).toStrictEqual({
    client: 'ZT',
    institutionId: 2,
    guid: records[0]?.guid,
    module: '連絡帳',
    operation: '削除',
    endContent: '{"操作":"削除","結果":"成功"}',
    endTime: new Date('2024-05-01T08:31:00Z'),
  });
});

test('the end repeats the start content without a patch, drops it for null and a label for an absent value', async () => {
  install();
  const logBizEnd = bizLog.logBizStart('園バス', '編集', { 操作: '編集', 園児: 'はな' });
  await logBizEnd();
  await logBizEnd(null);
  await logBizEnd({ 園児: undefined });
  const contents = records.slice(1).map((record) => record.endContent);
  expect(contents).toEqual(['{"操作":"編集","園児":"はな"}', undefined, '{"操作":"編集"}']);
  expect('endContent' in (records[2] ?? {})).toBe(false);

  bizLog.logBizStart('園バス', '編集');
  expect(records[4]?.startContent).toBe('{}');
  expect(records[4]?.guid).not.toBe(records[0]?.guid);
});

test.each<[string, (record: object) => unknown]>([
  ['fails', () => Promise.reject(new Error('offline'))],
  [
    'throws',
    () => {
      throw new Error('broken');
    },
  ],
])('a writer that %s disturbs nobody', async (_, writeLog) => {
  install(writeLog);
  const logBizEnd = bizLog.logBizStart('園バス', '編集');
  await expect(logBizEnd()).resolves.toBeUndefined();
  expect(records).toHaveLength(2);
});

test('content that cannot be written is lost alone', async () => {
  install();
  const endless: Record<string, unknown> = {};
  endless.self = endless;
  await bizLog.logBizStart('園バス', '編集', endless)({ self: 1 });
  expect(records.map((record) => record.endContent)).toEqual(['{"self":1}']);
});

test('nothing can be logged before two functions are installed', () => {
  const notInitialized = 'Not initialized! You should call initBizLog() when app initialize.';
  expect(() => bizLog.logBizStart('園バス', '編集')).toThrow(notInitialized);
  expect(() => Reflect.apply(bizLog.initBizLog, null, [() => ({}), 'text'])).toThrow(
    expect.objectContaining({
      name: 'BizLog',
      message: 'initBizLog(): getBasicInfo or writeLog is not function!',
    }),
  );
  expect(() => bizLog.logBizStart('園バス', '編集')).toThrow(notInitialized);
});
