import { withOwnOrigin } from './ownOrigin';

const ACCOUNT = '{account}';
const CLOUD = `https://${ACCOUNT}.blob.core.windows.net`;

/** Where the build stores its blobs: the cloud, unless it has a storage of its own. */
const OWN = withOwnOrigin(process.env.EXPO_PUBLIC_BLOB_SERVER) || CLOUD;

const toPattern = (host: string) =>
  host
    .split(ACCOUNT)
    .map((part) => part.replaceAll(/[.*+?^${}()|[\]\\]/g, '\\$&'))
    .join('\\w+');
const BASE_URI = new RegExp(`^(${toPattern(CLOUD)}|${toPattern(OWN)})/`);

/** The address of a storage account, without a "/" at its end. */
export const getBlobBaseUri = (accountName: string): string => OWN.replace(ACCOUNT, accountName);

/** What `getBlobBaseUri` gives, at the beginning of a blob's address; nothing for other addresses. */
export const readBaseUri = (url: string): string | undefined => BASE_URI.exec(url)?.[1];
