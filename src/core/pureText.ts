import { decodeHTML } from 'entities/decode';

/** The text of a piece of HTML; apart from the other texts because the decoder's tables are large. */
export function getPureText(html: string | null | undefined): string {
  return decodeHTML((html ?? '').replace(/<[^>]+>/g, ''));
}
