import { queryKeys } from './queryKeys';

const left = new Set(['context', 'gradesAndCourseTypes', 'allKids', 'unhandleDataCount']);

/**
 * What a refresh of Home makes stale. A top-level name alone reaches the branches of that name in
 * both trees.
 */
export const needHomeInvalidateKeys: readonly (readonly string[])[] = [
  queryKeys.unhandleDataCount.task.toKey(),
  queryKeys.unhandleDataCount.user.toKey(),
  ...Object.keys(queryKeys)
    .filter((name) => !left.has(name))
    .map((name) => [name]),
];
