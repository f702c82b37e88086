import { operation, page } from '../../operations.ts';
import { pick } from '../../records.ts';
import { findSample } from '../../samples.ts';
import { anything, check, day, json, oneOf, text, textLike, WrongRequest } from '../../shapes.ts';
import {
  accountName,
  containerOf,
  isSigned,
  issueSignature,
  type StoredBlob,
} from '../../storage.ts';

/** What a file must bring along. */
export const writeHeaders = {
  'content-type': oneOf('application/octet-stream'),
  'x-ms-blob-type': oneOf('BlockBlob'),
  'x-ms-version': day,
  'x-ms-date': textLike('a date such as Tue, 17 Dec 2024 15:05:00 GMT', /^\w{3}, \d\d .* GMT$/),
  'x-ms-blob-content-type': text,
  'x-ms-blob-content-disposition': textLike('a disposition', /^(inline|attachment); filename=./),
};

function failure(status: number, code: string) {
  const body = `<?xml version="1.0" encoding="utf-8"?><Error><Code>${code}</Code></Error>`;
  return new Response(body, { status, headers: { 'content-type': 'application/xml' } });
}

/** The part of a file that a video player asks for. */
function send(bytes: Uint8Array, headers: Record<string, string>, range = '') {
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  const all = { ...headers, 'accept-ranges': 'bytes' };
  if (first === undefined) return new Response(new Uint8Array(bytes), { headers: all });
  const part = bytes.slice(Number(first), last ? Number(last) + 1 : undefined);
  const place = `bytes ${first}-${Number(first) + part.length - 1}/${bytes.length}`;
  return new Response(part, { status: 206, headers: { ...all, 'content-range': place } });
}

/** The blob storage, and how the app gets at it. */
export const records = {
  /** What the app has stored, by account, container and name. */
  blobs: () => ({}) as Record<string, StoredBlob | undefined>,
};

export const operations = [
  operation('GET /api/communication/v4/azure/sas/:count', {
    query: { t: textLike('a random id', /^[\da-f-]{36}$/), expiredMinutes: json(oneOf(5, 60)) },
    answer: ({ institution, params, query, now }) => {
      const containerName = containerOf(institution);
      return {
        data: {
          accountName,
          containerName,
          sasToken: issueSignature(containerName, now, query.expiredMinutes),
          guidList: Array.from({ length: params.count }, () => crypto.randomUUID()),
        },
      };
    },
  }),

  page('PUT /storage/:blob{.+}', {
    query: { sv: day, sr: text, sp: text, se: text, sig: text },
    body: anything,
    answer: ({ data, request, params: { blob }, query, now }) => {
      const { headers } = request;
      check(writeHeaders, pick(headers, ...Object.keys(writeHeaders)), 'headers');
      const stranger = ['authorization', 'x-zr-context'].find((name) => headers[name]);
      if (stranger) throw new WrongRequest(`the storage must not see the header ${stranger}`);
      const [account, container = '', ...path] = blob.split('/');
      if (account !== accountName || path.length < 1 || path.includes(''))
        throw new WrongRequest(`${blob} is no place for a blob`);
      if (!isSigned(container, query, now)) return failure(403, 'AuthenticationFailed');
      data.blobs[blob] = {
        bytes: request.body instanceof Uint8Array ? request.body : new Uint8Array(),
        type: headers['x-ms-blob-content-type'] ?? '',
        disposition: headers['x-ms-blob-content-disposition'] ?? '',
      };
      return new Response(null, { status: 201 });
    },
  }),

  page('GET /storage/:blob{.+}', {
    answer: async ({ data, request, params: { blob } }) => {
      const found = data.blobs[blob] ?? (await findSample(blob.split('/').at(-1) ?? ''));
      if (!found) return failure(404, 'BlobNotFound');
      const { bytes, type, disposition } = found;
      const headers = { 'content-type': type, 'content-disposition': disposition };
      return send(bytes, headers, request.headers['range']);
    },
  }),

  page(
    'GET /anonymous-api/communication/v4/azure/url/:container{[^/]+}/:blob{[^/]+}/:name{[^/]+}',
    {
      answer: ({ params: { container, blob } }) => {
        const location = `/storage/${accountName}/${container}/${blob}`;
        return new Response(null, { status: 302, headers: { location } });
      },
    },
  ),
];
