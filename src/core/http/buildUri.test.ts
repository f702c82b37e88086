import { buildUri, combineUri } from './buildUri';
import { encode } from './encode';

test('addresses', () => {
  const cases = [
    [buildUri('teachingV2', 'teacher/zt/context'), '/api/teaching/v4/teacher/zt/context'],
    [buildUri('teaching', '/kid/', '7', '?year=2026'), '/api/teaching/v3/kid/7?year=2026'],
    [buildUri('gateway', 'vc'), '/api/vc'],
    [buildUri('azure', '?name=a'), '/api/communication/v4/azure?name=a'],
    [
      buildUri('anonymous', 'workerV2', 'fcm/token/remove'),
      '/anonymous-api/worker/v4/fcm/token/remove',
    ],
    [buildUri('anonymous', 'businesslog', 'x'), '/anonymous-api/businesslog/v3/x'],
    [combineUri('http://nursery/', '//a', 'b/'), '//a/b/'],
  ];
  for (const [uri, path] of cases) expect(uri).toBe(`http://nursery${path}`);

  for (const segments of [[], [''], ['/'], ['a', '', '?b']]) {
    expect(() => buildUri('gateway', ...segments)).toThrow('Invalid parameter.');
  }
  // @ts-expect-error The compiler knows the services, too.
  expect(() => buildUri('constructor', 'a')).toThrow('Service type is invalid.');
});

test('credentials in Base64', () => {
  const cases = { abc: 'YWJj', ab: 'YWI=', a: 'YQ==', é園: 'w6nlnJI=' };
  for (const [text, encoded] of Object.entries(cases)) expect(encode(text)).toBe(encoded);
});
