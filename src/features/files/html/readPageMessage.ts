type PageMessage = { type: 'resize'; height: number } | { type: 'linking'; url: string };

/** What the page says; nothing for what its own scripts may send. */
export function readPageMessage(text: string): PageMessage | undefined {
  let message: Record<string, unknown> | null;
  try {
    message = JSON.parse(text) as typeof message;
  } catch {
    return undefined;
  }
  const { type, height, url } = message ?? {};
  if (type === 'resize' && typeof height === 'number') return { type, height };
  if (type === 'linking') return { type, url: typeof url === 'string' ? url : '' };
  return undefined;
}
