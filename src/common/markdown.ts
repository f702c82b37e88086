import { html2Escape } from './html';

export type MarkdownItem =
  | { type: 'text'; text: string }
  | { type: 'link'; title: string; link: string };

const LINK = /\[([^\]<>]+)\]\(([^ )<>]+)(?: "[^()"]+")?\)/g;

function parseLine(line: string): MarkdownItem[] {
  const items: MarkdownItem[] = [];
  let end = 0;
  const addText = (text: string) => text && items.push({ type: 'text', text });
  for (const match of line.matchAll(LINK)) {
    const [whole, title = '', link = ''] = match;
    addText(line.slice(end, match.index));
    items.push({ type: 'link', title, link });
    end = match.index + whole.length;
  }
  addText(line.slice(end));
  return items;
}

/** Renders each line that is not empty; of markdown only links are known. */
export function convertSimpleMarkdown<T>(
  text: string,
  render: (line: { items: MarkdownItem[] }) => T,
): T[] {
  return text
    .split('\n')
    .filter(Boolean)
    .map((line) => render({ items: parseLine(line) }));
}

/** The addresses of links are not checked: only pass texts whose author may link to anything. */
export function convertSimpleMarkdownToHtml(text: string): string {
  const toHtml = (item: MarkdownItem) =>
    item.type === 'text'
      ? html2Escape(item.text)
      : `<a href="${html2Escape(item.link)}" target="_blank">${html2Escape(item.title)}</a>`;
  return convertSimpleMarkdown(text, ({ items }) => items.map(toHtml).join('')).join('<br/>');
}
