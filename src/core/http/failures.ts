import { isAxiosError } from 'axios';
import { i18nKeys } from '@/i18n/i18nKeys';
import type { ApiErrorBody, RequestError, ApiEnvelope } from './types';

/** Whether a failure comes from a request. */
export const isRequestError = (error: unknown): error is RequestError =>
  isAxiosError<ApiErrorBody>(error);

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

/** For a record that others may delete meanwhile: a refusal for this reason says that there is none. */
export async function unlessGone<Data>(reply: Promise<Data>, reason: string): Promise<Data | null> {
  try {
    return await reply;
  } catch (error) {
    const { msgKey, msg } = (isRequestError(error) && error.response?.data) || {};
    const reasons = error instanceof Refusal ? [error.msgKey] : [msgKey, msg];
    if (reasons.includes(reason)) return null;
    throw error;
  }
}
