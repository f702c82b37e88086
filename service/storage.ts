import { createHmac } from 'node:crypto';

/** The one account of the blob storage; each institution has a container in it. */
export const accountName = 'hidamari';
export const containerOf = (institution: { id: number }) => `container-${institution.id}`;

/** What a signed address carries behind its question mark. */
interface Signature {
  sv: string;
  sr: string;
  sp: string;
  /** Until when it is good. */
  se: string;
  sig: string;
}

const sign = (container: string, expiry: string) =>
  createHmac('sha256', 'known to the storage only')
    .update(`${container} ${expiry}`)
    .digest('base64');

/** The right to write into a container for some minutes. */
export function issueSignature(container: string, now: Date, minutes: number) {
  const se = new Date(now.getTime() + minutes * 60_000).toISOString();
  const parts: Signature = { sv: '2018-03-28', sr: 'c', sp: 'rcw', se, sig: sign(container, se) };
  return new URLSearchParams({ ...parts }).toString();
}

export const isSigned = (container: string, { se, sig }: Signature, now: Date) =>
  sig === sign(container, se) && now < new Date(se);

/** What was stored with a file. */
export interface StoredBlob {
  bytes: Uint8Array;
  type: string;
  disposition: string;
}
