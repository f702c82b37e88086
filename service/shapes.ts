interface Check<T> {
  /** Gives the value back typed, or throws a WrongRequest that says what is wrong and where. */
  read: (value: unknown, at: string) => T;
}
export type Shape = Check<unknown> | { readonly [member: string]: Shape };
export type Shaped<S> =
  S extends Check<infer T> ? T : S extends Shape ? { [K in keyof S]: Shaped<S[K]> } : undefined;

/** The request itself is at fault: a bug of the app, not something that a user can bring about. */
export class WrongRequest extends Error {
  readonly status: 400 | 401 | 403 | 404;
  constructor(message: string, status: 400 | 401 | 403 | 404 = 400) {
    super(message);
    this.status = status;
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isCheck = (shape: Shape): shape is Check<unknown> => typeof shape.read === 'function';

function wrong(at: string, wanted: string, value: unknown) {
  const found = value === undefined ? 'missing' : JSON.stringify(value).slice(0, 60);
  return new WrongRequest(`${at} should be ${wanted}, but is ${found}`);
}

/** A record must hold every member of the shape and no other; without a shape nothing may come. */
export function check<S extends Shape | undefined>(shape: S, value: unknown, at: string): Shaped<S>;
export function check(shape: Shape | undefined, value: unknown, at: string): unknown {
  if (!shape) return nothing.read(value, at);
  if (isCheck(shape)) return shape.read(value, at);
  if (!isRecord(value)) throw wrong(at, 'a record', value);
  const stranger = Object.keys(value).find((member) => !Object.hasOwn(shape, member));
  if (stranger !== undefined) throw new WrongRequest(`${at}.${stranger} is not known here`);
  const members = Object.entries(shape).map(([member, inner]) => [
    member,
    check(inner, value[member], `${at}.${member}`),
  ]);
  return Object.fromEntries(members.filter(([, inner]) => inner !== undefined));
}

function simple<T>(wanted: string, fits: (value: unknown) => value is T): Check<T> {
  return {
    read: (value, at) => {
      if (fits(value)) return value;
      throw wrong(at, wanted, value);
    },
  };
}

const nothing = simple('absent', (value) => value === undefined);
export const text = simple('a text', (value) => typeof value === 'string');
export const number = simple('a number', (value) => typeof value === 'number');
export const flag = simple('true or false', (value) => typeof value === 'boolean');
export const anything: Check<unknown> = { read: (value) => value };
export const anyRecord = simple('a record', isRecord);

export function textLike(wanted: string, pattern: RegExp) {
  return simple(
    wanted,
    (value): value is string => typeof value === 'string' && pattern.test(value),
  );
}
export const day = textLike('a day such as 2025-04-01', /^\d{4}-\d\d-\d\d$/);
export const time = textLike('a time such as 09:30', /^\d\d:\d\d$/);
export const instant = textLike('an instant in ISO 8601', /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d.*Z$/);

export function oneOf<const T>(...values: T[]) {
  return simple(`one of ${values.join(', ')}`, (value): value is T =>
    values.some((v) => v === value),
  );
}

export function either<A extends Shape, B extends Shape>(one: A, other: B) {
  const read = (value: unknown, at: string): Shaped<A> | Shaped<B> => {
    try {
      return check(one, value, at);
    } catch {
      return check(other, value, at);
    }
  };
  return { read };
}

export function optional<S extends Shape>(shape: S): Check<Shaped<S> | undefined> {
  return { read: (value, at) => (value === undefined ? undefined : check(shape, value, at)) };
}

export function nullable<S extends Shape>(shape: S): Check<Shaped<S> | null> {
  return { read: (value, at) => (value === null ? null : check(shape, value, at)) };
}

export function listOf<S extends Shape>(shape: S): Check<Shaped<S>[]> {
  return {
    read: (value, at) => {
      if (!Array.isArray(value)) throw wrong(at, 'a list', value);
      return value.map((item, index) => check(shape, item, `${at}[${index}]`));
    },
  };
}

/** A text that holds JSON; in an address that is how numbers, flags and records travel. */
export function json<S extends Shape>(shape: S): Check<Shaped<S>> {
  return {
    read: (value, at) => {
      let parsed: unknown;
      try {
        parsed = JSON.parse(text.read(value, at));
      } catch {
        throw wrong(at, 'JSON', value);
      }
      return check(shape, parsed, at);
    },
  };
}

/** A name that may stand several times in an address. */
export function repeated<S extends Shape>(shape: S): Check<Shaped<S>[]> {
  return { read: (value, at) => listOf(shape).read(value === undefined ? [] : [value].flat(), at) };
}
