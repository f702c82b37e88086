/** The id of a punch code: the second part of its address's path, which has a hyphen. */
export function extractQrIdFromUrl(text: string): string | undefined {
  const [, address = ''] = text.split('://');
  const [, , id] = address.split('/');
  return id?.includes('-') ? id : undefined;
}
