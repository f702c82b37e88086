import { i18nKeys } from '@/i18n/i18nKeys';
import type { ApiEnvelope } from './types';

/** The service has answered that it did not do what it was asked; `msgKey` names the reason. */
export class Refusal extends Error {
  override name = 'Refusal';
  readonly msgKey?: string;

  constructor({ msgKey }: Partial<ApiEnvelope>) {
    super(msgKey || i18nKeys.QK_SERVER_ERROR);
    this.msgKey = msgKey || undefined;
  }
}

/** A refusal may come as an ordinary reply, and must not pass for a success. */
export const isRefusal = (body: Partial<ApiEnvelope> | null | undefined) =>
  body?.success === false || (Boolean(body?.msgKey) && body?.success !== true);
