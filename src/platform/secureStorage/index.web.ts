import { read, write } from '../browser/database';
import { createQueue } from '../queue';
import type { SecureStorage } from './types';

const KEY_ENTRY = 'key';

interface Secret {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const inOrder = createQueue();
let keyRequest: Promise<CryptoKey> | undefined;

async function makeKey(): Promise<CryptoKey> {
  // Only pages served over HTTPS or from this machine have it.
  if (!globalThis.isSecureContext) throw new Error('This page may not keep secrets.');
  const known = await read('secrets', KEY_ENTRY);
  if (known instanceof CryptoKey) return known;

  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await write('secrets', (store) => store.put(key, KEY_ENTRY));
  return key;
}

function getKey(): Promise<CryptoKey> {
  keyRequest ??= makeKey().catch((error: unknown) => {
    keyRequest = undefined;
    throw error;
  });
  return keyRequest;
}

const nameOf = (entry: string) => `entry.${entry}`;

/** Encrypted with a key that the browser uses for this site but never hands out. */
export const secureStorage: SecureStorage = {
  get: (entry) =>
    inOrder(async () => {
      const key = await getKey();
      const secret = (await read('secrets', nameOf(entry))) as Secret | undefined;
      if (!secret) return null;
      const text = await crypto.subtle.decrypt(
        { name: 'AES-GCM', iv: secret.iv },
        key,
        secret.data,
      );
      return new TextDecoder().decode(text);
    }),
  set: (entry, value) =>
    inOrder(async () => {
      const key = await getKey();
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const text = new TextEncoder().encode(value);
      const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, text);
      const secret: Secret = { iv, data };
      await write('secrets', (store) => store.put(secret, nameOf(entry)));
    }),
  remove: (entry) => inOrder(() => write('secrets', (store) => store.delete(nameOf(entry)))),
};
