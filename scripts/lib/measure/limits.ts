/** Bytes of JavaScript, as gzip sends them. */
export const sizeLimits = { signIn: 420_000, home: 500_000 };
