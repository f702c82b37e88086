import { type BizLogContent, logBizStart, Module } from '@/common/bizLog';
import { isRequestError } from '@/core/http';

/** Opens a record of the operation log; what it returns writes the outcome. */
export const startLog = (operation: string, content: BizLogContent, jsonData?: unknown) =>
  logBizStart(Module.fcm, operation, content, jsonData);

/** An outcome that stands alone instead of being added to the record's first content. */
export const exactly = (content: BizLogContent): BizLogContent => ({ toJSON: () => content });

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
