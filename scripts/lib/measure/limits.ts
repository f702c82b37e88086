/** Bytes of JavaScript, as gzip sends them. */
export const sizeLimits = { signIn: 450_000, home: 700_000 };
