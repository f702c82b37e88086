import { isRequestError } from '@/core/http';

const codeOf = (error: object) => ('code' in error ? error.code : undefined);

/**
 * What support may know of a failure. A request's error also holds its settings, and with them the
 * access token.
 */
export function describeError(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  const { status, data: body } = (isRequestError(error) && error.response) || {};
  const facts = JSON.stringify({ code: codeOf(error), status, body });
  return [facts, error.message, error.stack].join('\n');
}
