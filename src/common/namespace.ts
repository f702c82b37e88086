/** A read-only table that inherits nothing, so that looking up "constructor" finds nothing either. */
export function namespace<const T extends object>(members: T): Readonly<T> {
  const table: T = Object.create(null);
  return Object.freeze(Object.assign(table, members));
}
