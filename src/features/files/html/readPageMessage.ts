type PageMessage = { type: 'resize'; height: number } | { type: 'linking'; url: string };

/** What the page says with the key it was given; nothing for what the scripts of its content may send. */
export function readPageMessage(text: string, key: string): PageMessage | undefined {
  let message: Record<string, unknown> | null;
  try {
    message = JSON.parse(text) as typeof message;
  } catch {
    return undefined;
  }
  const { type, height, url } = message ?? {};
  if (type === 'resize' && typeof height === 'number') return { type, height };
  if (type === 'linking' && message?.key === key) {
    return { type, url: typeof url === 'string' ? url : '' };
  }
  return undefined;
}
