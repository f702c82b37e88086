import { readFile } from 'node:fs/promises';
import { extname, join, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { withPushes } from './pushes.ts';

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.mjs': 'text/javascript; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
};
const isPacked = (extension: string) => /^\.(ico|jpg|mp3|png|wav)$/.test(extension);
const hasHash = (path: string) => /[.-][0-9a-f]{20,}\./.test(path);

const encoders = {
  br: (bytes: Uint8Array) =>
    promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: (bytes: Uint8Array) => promisify(gzip)(bytes, { level: 9 }),
  identity: (bytes: Uint8Array) => Promise.resolve(bytes),
};

/** Serves a built app: each file is read and compressed once, and unknown paths get the page. */
export function createAppFiles(folder: string) {
  const root = join(folder, sep);
  const ready = new Map<string, Promise<Uint8Array<ArrayBuffer>>>();

  function load(path: string, encoding: keyof typeof encoders) {
    const key = `${encoding} ${path}`;
    const known = ready.get(key);
    if (known) return known;
    const bytes = readFile(path)
      .then((file) => (path.endsWith('.html') ? Buffer.from(withPushes(String(file))) : file))
      .then(encoders[encoding])
      .then((encoded) => new Uint8Array(encoded));
    ready.set(key, bytes);
    return bytes;
  }

  async function reply(path: string, accepted: string) {
    const extension = extname(path);
    const encoding = isPacked(extension)
      ? 'identity'
      : ((['br', 'gzip'] as const).find((name) => accepted.includes(name)) ?? 'identity');
    const headers = {
      'content-type': types[extension] ?? 'application/octet-stream',
      'cache-control': hasHash(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
      vary: 'accept-encoding',
      ...(encoding !== 'identity' && { 'content-encoding': encoding }),
    };
    return new Response(await load(path, encoding), { headers });
  }

  return async (request: Request): Promise<Response> => {
    const path = join(root, decodeURIComponent(new URL(request.url).pathname));
    const accepted = request.headers.get('accept-encoding') ?? '';
    if (!path.startsWith(root)) return new Response(null, { status: 404 });
    if (extname(path) === '') return reply(join(root, 'index.html'), accepted);
    return reply(path, accepted).catch(() => new Response(null, { status: 404 }));
  };
}
