/** The text with templates in it: at the place of the caret, or at the end when that is not known. */
export function insertTemplates(text: string, chosen: readonly string[], position?: number) {
  const templates = chosen.filter(Boolean);
  if (templates.length === 0) return text;
  if (!text) return templates.join('\n');
  if (position === undefined) return text + templates.join('\n');
  const inserted = templates.map((template) => template.trim()).join('\n');
  return text.slice(0, position).trim() + inserted + text.slice(position).trim();
}
