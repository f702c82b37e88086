const ESCAPES = [
  ['&', '&amp;'],
  ['<', '&lt;'],
  ['>', '&gt;'],
  ["'", '&#39;'],
  ['"', '&quot;'],
] as const;

type Text = string | null | undefined;

export function html2Escape(value: Text): string {
  return ESCAPES.reduce((text, [char, escape]) => text.replaceAll(char, escape), value ?? '');
}

/** "&amp;" goes first, so that a text that was escaped twice comes back whole. */
export function escape2Html(value: Text): string {
  return ESCAPES.reduce(
    (text, [char, escape]) => text.replace(new RegExp(escape, 'gi'), char),
    value ?? '',
  );
}
