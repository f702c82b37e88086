type Value = string | number | boolean | null | { [key: string]: Value };

/** One end of a web socket, whoever holds the other. */
export interface Line {
  send: (text: string) => void;
  close: () => void;
}

interface Client extends Line {
  paths: Set<string>;
}

/** What a client has done, but for writes over HTTP, which stand in the nursery's journal. */
interface DatabaseEntry {
  action: 'listen' | 'unlisten' | 'read' | 'put' | 'merge';
  path: string;
  value?: Value;
}

interface Request {
  t: string;
  d: { r: number; a: string; b: { p: string; d?: Value } };
}

const actions: Record<string, DatabaseEntry['action']> = {
  q: 'listen',
  n: 'unlisten',
  g: 'read',
  p: 'put',
  m: 'merge',
};

const namesOf = (path: string) => path.split('/').filter(Boolean);
const pathOf = (text: string) => namesOf(text).join('/');
const isTree = (value: Value): value is { [key: string]: Value } =>
  typeof value === 'object' && value !== null;

/** A branch without members does not exist. */
function withMember(tree: Value, [name, ...rest]: string[], value: Value): Value {
  if (name === undefined) return value;
  const members = isTree(tree) ? tree : {};
  const changed = { ...members, [name]: withMember(members[name] ?? null, rest, value) };
  const kept = Object.entries(changed).filter(([, member]) => member !== null);
  return kept.length > 0 ? Object.fromEntries(kept) : null;
}

const touches = (one: string, other: string) =>
  `${one}/`.startsWith(`${other}/`) || `${other}/`.startsWith(`${one}/`) || !one || !other;

/**
 * The database that tells at once whoever listens: the buses' positions lie in it. It speaks the
 * protocol of the real one, so that the app's own client is what runs.
 */
export function createRealtimeDatabase() {
  let root: Value = null;
  let state: 'open' | 'mute' | 'cut' = 'open';
  const clients = new Set<Client>();
  const journal: DatabaseEntry[] = [];

  const read = (path: string): Value =>
    namesOf(path).reduce<Value>((tree, name) => (isTree(tree) ? tree[name] : null) ?? null, root);

  const send = (client: Client, message: object) =>
    client.send(JSON.stringify({ t: 'd', d: message }));
  const tell = (client: Client, path: string) =>
    send(client, { a: 'd', b: { p: path, d: read(path) } });

  function tellOf(path: string) {
    for (const client of clients) {
      for (const heard of client.paths) if (touches(heard, pathOf(path))) tell(client, heard);
    }
  }
  function put(path: string, value: Value) {
    root = withMember(root, namesOf(path), value);
    tellOf(path);
  }
  function merge(path: string, members: { [key: string]: Value | undefined }) {
    for (const [name, value] of Object.entries(members)) {
      if (value !== undefined) root = withMember(root, [...namesOf(path), name], value);
    }
    tellOf(path);
  }

  function answer(client: Client, { r, a, b }: Request['d']) {
    const action = actions[a];
    if (!action) return send(client, { r, b: { s: 'ok', d: {} } });
    const path = pathOf(b.p);
    const value = b.d;
    journal.push({ action, path, ...(value !== undefined && { value }) });
    if (action === 'listen') {
      client.paths.add(path);
      tell(client, path);
    }
    if (action === 'unlisten') client.paths.delete(path);
    if (action === 'put') put(path, value ?? null);
    if (action === 'merge') merge(path, value as { [key: string]: Value });
    return send(client, { r, b: { s: 'ok', d: action === 'read' ? read(path) : {} } });
  }

  return {
    journal,
    read,
    put,
    merge,
    /**
     * "mute" takes connections but hears and confirms nothing; "cut" ends them and takes none. HTTP goes
     * on working.
     */
    become(next: typeof state) {
      state = next;
      if (next === 'cut') for (const client of clients) client.close();
    },
    reset() {
      state = 'open';
      journal.length = 0;
      put('', null);
    },
    connect(host: string, line: Line) {
      const client: Client = { ...line, paths: new Set() };
      if (state === 'cut') line.close();
      else {
        clients.add(client);
        const greeting = { ts: Date.now(), v: '5', h: host, s: '1' };
        line.send(JSON.stringify({ t: 'c', d: { t: 'h', d: greeting } }));
      }
      return {
        receive(text: string) {
          // Only a sign of life.
          if (text === '0' || state !== 'open') return;
          const { t, d } = JSON.parse(text) as Request;
          if (t === 'd') answer(client, d);
        },
        end: () => clients.delete(client),
      };
    },
  };
}
