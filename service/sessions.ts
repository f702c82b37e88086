import type { NurseryData } from './data/index.ts';
import type { JournalEntry } from './journal.ts';
import { Refusal } from './refusals.ts';
import { check, json, oneOf, text, WrongRequest } from './shapes.ts';

// Tokens and context strings name their owner, so that a browser stays signed in when the nursery
// starts anew.

export function issueToken(data: NurseryData, accountId: number) {
  return `token-${accountId}-${++data.lastToken}`;
}

/** Every token issued so far is refused from now on. */
export function expireTokens(data: NurseryData) {
  data.expiredTokens = data.lastToken;
}

export const contextString = (accountId: number, institutionId: number) =>
  `context-${accountId}-${institutionId}`;

interface Visit {
  data: NurseryData;
  request: JournalEntry;
}

function checkClient({ request }: Visit) {
  const shape = { name: oneOf('zt'), platform: oneOf('android', 'ios', 'web'), version: text };
  check(json(shape), request.headers['x-zr-client'], 'header x-zr-client');
  return {};
}

function findAccount(visit: Visit) {
  checkClient(visit);
  const { data, request } = visit;
  const [, accountId, number] =
    /^Bearer token-(\d+)-(\d+)$/.exec(request.headers['authorization'] ?? '') ?? [];
  if (!accountId)
    throw new WrongRequest('header authorization holds no token of this nursery', 401);
  const account = data.accounts.find(({ id }) => id === Number(accountId));
  if (!account || Number(number) <= data.expiredTokens)
    throw new Refusal(401, { msg: 'TOKEN_EXPIRED' });
  return { account };
}

function findTeacher(visit: Visit) {
  const { account } = findAccount(visit);
  const context = visit.request.headers['x-zr-context'];
  const teacher = visit.data.teachers.find(
    ({ email, institutionId }) =>
      email === account.email && context === contextString(account.id, institutionId),
  );
  const institution = visit.data.institutions.find(({ id }) => id === teacher?.institutionId);
  if (!teacher || !institution) {
    throw new WrongRequest(`header x-zr-context (${context}) is not of account ${account.id}`, 403);
  }
  return { account, teacher, institution };
}

/** What a request must bring along, and what the nursery then knows about its sender. */
export const visitors = {
  /** Pages and files that a browser opens by their address. */
  browser: () => ({}),
  /** The app, signed in or not. */
  app: checkClient,
  account: findAccount,
  teacher: findTeacher,
};
