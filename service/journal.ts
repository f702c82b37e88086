export interface Mail {
  to: string;
  subject: string;
  text: string;
  /** Works in a browser against this nursery. */
  link: string;
}

export interface JournalEntry {
  /** The operation as the nursery declares it; absent when it has none for the path. */
  operation?: string;
  method: string;
  path: string;
  query: Record<string, string | string[]>;
  headers: Record<string, string>;
  body: unknown;
  time: string;
  /** Absent while the request is held, and for good when the connection was cut. */
  status?: number;
  /** What was wrong with the request itself: a bug of the app. */
  complaint?: string;
  mails: Mail[];
}

function queryOf(url: URL) {
  const query: JournalEntry['query'] = {};
  for (const name of new Set(url.searchParams.keys())) {
    const [first = '', ...more] = url.searchParams.getAll(name);
    query[name] = more.length > 0 ? [first, ...more] : first;
  }
  return query;
}

async function bodyOf(request: Request): Promise<unknown> {
  const type = request.headers.get('content-type') ?? '';
  if (/urlencoded|json|text/.test(type)) {
    const text = await request.text();
    if (text === '') return undefined;
    if (type.includes('urlencoded')) return Object.fromEntries(new URLSearchParams(text));
    try {
      return JSON.parse(text);
    } catch {
      return text;
    }
  }
  const bytes = new Uint8Array(await request.arrayBuffer());
  return bytes.length > 0 ? bytes : undefined;
}

export async function readRequest(request: Request, time: Date): Promise<JournalEntry> {
  const url = new URL(request.url);
  return {
    method: request.method,
    path: url.pathname,
    query: queryOf(url),
    headers: Object.fromEntries(request.headers),
    body: await bodyOf(request),
    time: time.toISOString(),
    mails: [],
  };
}
