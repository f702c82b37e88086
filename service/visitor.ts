import { createNursery } from './nursery.ts';

/** The app of one person, as far as the nursery can tell; for the nursery's own tests. */
export function createVisitor(nursery = createNursery({ print: () => {} })) {
  const headers: Record<string, string> = {
    'content-type': 'application/json',
    'x-zr-client': JSON.stringify({ name: 'zt', platform: 'ios', version: '1.0.0' }),
  };

  async function send(method: string, path: string, body?: unknown) {
    const request = { method, headers, body: body === undefined ? null : JSON.stringify(body) };
    const response = await nursery.fetch(new Request(`http://nursery${path}`, request));
    const text = await response.text();
    const isJson = response.headers.get('content-type')?.includes('json');
    return { status: response.status, body: isJson ? JSON.parse(text) : text };
  }

  async function requestToken(name: string, password = 'hidamari1') {
    delete headers['x-zr-context'];
    headers['authorization'] = `Basic ${btoa('app:secret')}`;
    const account = { username: `${name}@hidamari.example`, password };
    return send('POST', '/auth/token', {
      ...account,
      grant_type: 'password',
      scope: 'offline_access',
    });
  }

  /** Signs in and enters the institution, the account's first one unless told otherwise. */
  async function signIn(name: string, institutionId?: number) {
    const { body: token } = await requestToken(name);
    headers['authorization'] = `Bearer ${token.access_token}`;
    const query = 'withInstitutions=true';
    const { body } = await send('GET', `/api/teaching/v4/profile/zt/user?${query}`);
    const { institutions, ...user } = body.data;
    const institution = institutionId
      ? institutions.find(({ id }: { id: number }) => id === institutionId)
      : institutions[0];
    const context = await send('POST', '/api/zt/x-zr-context', {
      userId: user.id,
      institutionId: institution.id,
      type: institution.type,
      branches: [institution.branch],
      year: institution.workYear,
      teacherId: institution.teacherId,
      teacherType: institution.teacherType,
      teacherEmail: user.email,
      clientType: 'zt',
    });
    headers['x-zr-context'] = context.body.data;
    return user;
  }
  return { nursery, headers, send, requestToken, signIn };
}
