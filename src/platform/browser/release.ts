declare global {
  var __loadBundleAsync: ((paths: unknown) => Promise<void>) | undefined;
}

/** The script that began the app, and what its name begins with in every release. */
const ownScript = document.currentScript?.getAttribute('src') ?? '';
const anyScript = ownScript.replace(/\w+\.js$/, '');

/**
 * Whether the server offers another release by now. Only a new start reaches its code, and that of this
 * one may be gone. Whatever else answers, such as the page of a network that asks for a sign-in, names no
 * script of the app.
 */
export async function isOutdated() {
  const reply = await fetch(window.location.href, { cache: 'no-store' });
  const page = await reply.text();
  return page.includes(anyScript) && !page.includes(ownScript);
}

/** Lets those who wait for a piece of code know why it did not come. */
export function explainMissingCode() {
  const load = globalThis.__loadBundleAsync;
  if (!load) return;
  const explain = async (error: unknown) => {
    // Without a connection there is no answer either.
    const name = (await isOutdated().catch(() => false)) ? 'OutdatedError' : 'AsyncRequireError';
    throw Object.assign(new Error(String(error)), { name });
  };
  globalThis.__loadBundleAsync = Object.assign(
    (paths: unknown) => load(paths).catch(explain),
    load,
  );
}
