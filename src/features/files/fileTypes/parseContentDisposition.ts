/** The file name of a Content-Disposition header, if it holds one. */
export function parseContentDisposition(value?: string | null): string | null {
  if (!value) return null;
  const encoded = /filename\*=UTF-8'[^']*'(.+)/i.exec(value)?.[1];
  if (encoded !== undefined) return decodeURIComponent(encoded.trim());
  return /filename="?([^";\n]+)/i.exec(value)?.[1]?.trim() ?? null;
}
