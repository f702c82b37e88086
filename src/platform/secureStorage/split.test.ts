import { keepLongValues } from './split';

/** A storage that refuses what real devices refuse. */
function createShort() {
  const entries = new Map<string, string>();
  return {
    entries,
    get: async (entry: string) => entries.get(entry) ?? null,
    async set(entry: string, value: string) {
      if (Buffer.byteLength(value) > 2048) throw new Error('too long');
      entries.set(entry, value);
    },
    async remove(entry: string) {
      entries.delete(entry);
    },
  };
}

test.each([
  ['empty', ''],
  ['short', 'token'],
  ['long', 'abcdefg'.repeat(900)],
  ['of wide characters', '園👶'.repeat(1500)],
])('a value comes back whole: %s', async (_, value) => {
  const secrets = keepLongValues(createShort());
  await secrets.set('token', value);
  expect(await secrets.get('token')).toBe(value);
});

test('nothing of a replaced or removed value stays', async () => {
  const short = createShort();
  const secrets = keepLongValues(short);
  await secrets.set('token', 'a'.repeat(9000));
  await secrets.set('token', 'b'.repeat(5000));
  expect([...short.entries.values()].join('')).not.toContain('aa');
  await secrets.set('token', 'c');
  expect(short.entries.size).toBe(1);
  await secrets.set('token', 'd'.repeat(5000));
  await secrets.remove('token');
  expect(short.entries.size).toBe(0);
  expect(await secrets.get('token')).toBeNull();
});

test('the last of several writes wins, and a broken one keeps the old value', async () => {
  const short = createShort();
  const secrets = keepLongValues(short);
  const old = 'old'.repeat(1000);
  void secrets.set('token', 'first'.repeat(1000));
  void secrets.remove('token');
  void secrets.set('token', old);
  expect(await secrets.get('token')).toBe(old);

  const { set } = short;
  let writesLeft = 1;
  short.set = async (entry, value) => {
    if (writesLeft === 0) throw new Error('refused');
    writesLeft -= 1;
    await set(entry, value);
  };
  await expect(secrets.set('token', 'new'.repeat(1000))).rejects.toThrow('refused');
  expect(await secrets.get('token')).toBe(old);
});
