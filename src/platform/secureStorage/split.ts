import { createQueue } from '../queue';
import type { SecureStorage } from './types';

/** Some devices refuse a secret above 2,048 bytes. */
const MAX_BYTES = 2000;

function byteLength(character: string): number {
  const code = character.codePointAt(0) ?? 0;
  if (code < 0x80) return 1;
  if (code < 0x800) return 2;
  return code < 0x10000 ? 3 : 4;
}

function split(value: string): string[] {
  const parts: string[] = [];
  let part = '';
  let bytes = 0;
  for (const character of value) {
    const more = byteLength(character);
    if (bytes + more > MAX_BYTES) {
      parts.push(part);
      part = '';
      bytes = 0;
    }
    part += character;
    bytes += more;
  }
  return [...parts, part];
}

/**
 * Keeps values of any length in a storage of short ones. An entry holds "=" and the value, or the
 * names' common start and the number of its parts: "a:3" stands for NAME.a.0 to NAME.a.2. New parts
 * are written beside the old ones, so an interrupted write leaves the old value readable.
 */
export function keepLongValues(short: SecureStorage): SecureStorage {
  const inOrder = createQueue();

  async function readParts(entry: string) {
    const head = await short.get(entry);
    const [, series, count] = head?.match(/^([ab]):(\d+)$/) ?? [];
    const names = Array.from({ length: Number(count ?? 0) }, (_, i) => `${entry}.${series}.${i}`);
    return { head, series, names };
  }

  async function removeAll(names: string[]) {
    for (const name of names) await short.remove(name);
  }

  return {
    get: (entry) =>
      inOrder(async () => {
        const { head, names } = await readParts(entry);
        if (head?.startsWith('=')) return head.slice(1);
        const parts = await Promise.all(names.map((name) => short.get(name)));
        return parts.length === 0 || parts.includes(null) ? null : parts.join('');
      }),
    set: (entry, value) =>
      inOrder(async () => {
        const old = await readParts(entry);
        const parts = split(value);
        if (parts.length === 1) {
          await short.set(entry, `=${value}`);
        } else {
          const series = old.series === 'a' ? 'b' : 'a';
          for (const [i, part] of parts.entries()) await short.set(`${entry}.${series}.${i}`, part);
          await short.set(entry, `${series}:${parts.length}`);
        }
        await removeAll(old.names);
      }),
    remove: (entry) =>
      inOrder(async () => {
        const { names } = await readParts(entry);
        await short.remove(entry);
        await removeAll(names);
      }),
  };
}
