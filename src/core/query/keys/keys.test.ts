import { queryClient } from '../queryClient';
import { noCacheQueryKeys } from './noCacheQueryKeys';
import { needHomeInvalidateKeys, queryKeys } from './queryKeys';

afterEach(() => queryClient.clear());

test('a key reaches everything below it and nothing beside it', async () => {
  const entries = {
    list: queryKeys.bus.list.toKey(),
    riders: noCacheQueryKeys.bus.byBusKidList.toKeyWithArgs(7),
    guidance: noCacheQueryKeys.daycare.list.toKeyWithArgs({ year: 2026 }),
    summary: noCacheQueryKeys.daycare.summary.toKeyWithArgs([1, 2026]),
    context: queryKeys.context.toKey(),
  };
  const staleAfter = async (...keys: (readonly unknown[])[]) => {
    for (const entry of Object.values(entries)) queryClient.setQueryData(entry, 'data');
    for (const queryKey of keys) await queryClient.invalidateQueries({ queryKey });
    return Object.entries(entries)
      .filter(([, entry]) => queryClient.getQueryState(entry)?.isInvalidated)
      .map(([name]) => name);
  };
  expect(await staleAfter(['bus'])).toEqual(['list', 'riders']);
  expect(await staleAfter(noCacheQueryKeys.daycare.list.toKey())).toEqual(['guidance']);

  const refreshedByHome = await staleAfter(...needHomeInvalidateKeys);
  expect(refreshedByHome).toEqual(['list', 'riders', 'guidance', 'summary']);
  expect(queryKeys.gradesAndCourseTypes.toKeyWithArgs()).toEqual(
    queryKeys.gradesAndCourseTypes.toKeyWithArgs(false, false),
  );
});
