type Members = Readonly<Record<string, number>>;

export type Enumeration<M extends Members, Operations extends object = object> = Readonly<
  M & Operations
> & { readonly [value: number]: string | undefined };

/** The union of an enumeration's values: `type Color = EnumValue<typeof Color>`. */
export type EnumValue<E> = Extract<E[Extract<keyof E, string>], number>;

function hidden(members: object): PropertyDescriptorMap {
  return Object.fromEntries(Object.entries(members).map(([name, value]) => [name, { value }]));
}

/**
 * A numeric enumeration that also finds the name of a value. Its keys and values are those of the members
 * alone, in their order; where two members share a value, the name is that of the later one.
 */
export function enumeration<const M extends Members, Operations extends object = object>(
  members: M,
  operations?: Operations,
): Enumeration<M, Operations> {
  const names = Object.fromEntries(Object.entries(members).map(([name, value]) => [value, name]));
  const table = Object.assign(Object.create(null), members);
  return Object.freeze(
    Object.defineProperties(table, { ...hidden(names), ...hidden(operations ?? {}) }),
  );
}
