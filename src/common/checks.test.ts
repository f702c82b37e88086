import { runInNewContext } from 'node:vm';
import { isAsyncFunction, isFunction, isNil } from './checks';

test('what a value is', () => {
  // Made at run time, since the build rewrites the asynchronous functions that it sees.
  const wait: unknown = runInNewContext('async () => {}');
  const values = [null, undefined, 0, () => 0, wait];
  expect(values.map(isNil)).toEqual([true, true, false, false, false]);
  expect(values.map(isFunction)).toEqual([false, false, false, true, true]);
  expect(values.map(isAsyncFunction)).toEqual([false, false, false, false, true]);
});
