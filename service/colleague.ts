import type { NurseryData } from './data/index.ts';
import { contextString, issueToken } from './sessions.ts';

/** Somebody else at work: `fetch` is the nursery's. An account stands for its first institution. */
export function createColleague(
  data: NurseryData,
  fetch: (request: Request) => Promise<Response>,
  name: string,
) {
  const email = `${name}@hidamari.example`;
  const account = data.accounts.find((candidate) => candidate.email === email);
  const teacher = data.teachers.find((candidate) => candidate.email === email);
  if (!account || !teacher) throw new Error(`No teacher signs in as "${name}".`);
  const headers = {
    'content-type': 'application/json',
    'x-zr-client': JSON.stringify({ name: 'zt', platform: 'ios', version: '1.0.0' }),
    'x-zr-context': contextString(account.id, teacher.institutionId),
    authorization: `Bearer ${issueToken(data, account.id)}`,
  };

  /** Asks for an operation by method and whole path, as in "PUT /api/communication/v4/comment/memo". */
  return async (operation: string, body?: unknown): Promise<unknown> => {
    const [method = '', path = ''] = operation.split(' ');
    const content = body === undefined ? null : JSON.stringify(body);
    const response = await fetch(
      new Request(`http://nursery${path}`, { method, headers, body: content }),
    );
    const answer = await response.text();
    if (!response.ok || answer.includes('"success":false')) {
      throw new Error(`${name} could not ${operation}: ${response.status} ${answer}`);
    }
    return answer === '' ? undefined : JSON.parse(answer);
  };
}
