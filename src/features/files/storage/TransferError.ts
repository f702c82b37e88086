import { i18nKeys } from '@/i18n';

/** Why a file did not get into the storage. */
export class TransferError extends Error {
  /** What the user is told. */
  readonly msgKey: string;

  constructor(message: string, msgKey: string = i18nKeys.QK_SERVER_ERROR) {
    // What the device says about a request may quote its address, which ends in the signature.
    super(message.replaceAll(/\?\S*/g, ''));
    this.name = 'TransferError';
    this.msgKey = msgKey;
  }
}
