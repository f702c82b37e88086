/** A copy with the named members only. */
export function pick<T extends object, K extends keyof T>(record: T, ...members: K[]) {
  return Object.fromEntries(members.map((member) => [member, record[member]])) as Pick<T, K>;
}

/** A copy without the named members. */
export function omit<T extends object, K extends keyof T>(record: T, ...members: K[]): Omit<T, K> {
  const copy = { ...record };
  for (const member of members) delete copy[member];
  return copy;
}
