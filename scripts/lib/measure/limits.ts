/** Bytes of JavaScript, as gzip sends them. */
export const sizeLimits = { signIn: 420_000, home: 500_000, feature: 120_000 };

export const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} kB`;
