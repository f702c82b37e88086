/**
 * An address of the build's settings: a path such as "/api" belongs to the server of the page itself, and
 * "/" is that server.
 */
export const withOwnOrigin = (address = ''): string =>
  address.startsWith('/') && typeof location !== 'undefined'
    ? location.origin + address.replace(/^\/$/, '')
    : address;
