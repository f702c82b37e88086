import { buildUri, FetchClient } from '@/core/http';
import { nursery, signIn } from '@/testing/nursery';
import { parseErrorMessage, toReadable } from './errorMessages';

const TEAMS = 'GET teacher/team/list';

async function fail(failure: Parameters<typeof nursery.failures.next>[1]): Promise<unknown> {
  nursery.failures.next(TEAMS, failure);
  const config = { timeout: 30, headers: { ignoreRetry: true } };
  const request = FetchClient.get(buildUri('teachingV2', 'teacher/team/list'), config);
  return request.then(
    () => undefined,
    (error: unknown) => error,
  );
}

test('the text that tells what went wrong', async () => {
  await signIn();
  const keys = { INVALID_PARAMS: 'QK_INVALID_PARAMS' };
  const refused = await fail({ status: 400, body: { msgKey: 'INVALID_PARAMS', err: 'x' } });
  const cases: [unknown, string][] = [
    [await fail({ hold: true }), 'QK_SERVER_UNREACHABLE'],
    [await fail({ status: 499 }), 'QK_SERVER_UNREACHABLE'],
    [await fail({ cut: true }), 'QK_NETWORK_ERROR'],
    [refused, 'QK_INVALID_PARAMS'],
    [await fail({ status: 400, body: { msg: '満員です。', msgKey: 'FULL' } }), '満員です。'],
    [await fail({ status: 500, body: {} }), 'QK_SERVER_ERROR'],
    [await fail({ status: 500, body: '<html>Bad gateway</html>' }), 'QK_SERVER_ERROR'],
    [{ success: false, msgKey: 'INVALID_PARAMS' }, 'QK_INVALID_PARAMS'],
    [new Error('Invalid parameter.'), 'Invalid parameter.'],
    [new TypeError("Cannot read properties of undefined (reading 'rows')"), 'QK_SERVER_ERROR'],
    [Object.assign(new Error('Loading module'), { name: 'AsyncRequireError' }), 'QK_NETWORK_ERROR'],
    [undefined, 'QK_SERVER_ERROR'],
  ];
  for (const [error, text] of cases) expect(parseErrorMessage(error, keys)).toBe(text);
  expect(parseErrorMessage(refused)).toBe('INVALID_PARAMS');
  expect(parseErrorMessage(null, {}, 'QK_DATA_NOT_EXIST')).toBe('QK_DATA_NOT_EXIST');
});

test('what is shown in place of codes and of words that are not meant for users', () => {
  const shown = (message: string) => toReadable(message, 'QK_DATA_NOT_EXIST');
  expect(
    [
      'RECORD_IS_LOCKED',
      'Request failed with status code 500',
      'QK_NETWORK_ERROR',
      '満員です。',
    ].map(shown),
  ).toEqual(['QK_DATA_NOT_EXIST', 'QK_DATA_NOT_EXIST', 'QK_NETWORK_ERROR', '満員です。']);
});
