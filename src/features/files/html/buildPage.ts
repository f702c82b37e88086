import { buildLinkScript, htmlWrapper } from './htmlWrapper';

/**
 * The address moves into an attribute of its own: inside the script of the link, a quotation mark in
 * it would end the text or begin a script.
 */
const openByApp = (link: string, start: string, url: string) =>
  url === '#'
    ? link
    : `${start}"#" data-url="${url}" onclick="openLink(this.dataset.url);return false"`;

function readAudioUrl(source: string): string | undefined {
  try {
    const { content } = JSON.parse(source) as { content?: { url?: unknown } };
    return typeof content?.url === 'string' ? content.url : undefined;
  } catch {
    // Not written by the editor; the element stays as it is.
    return undefined;
  }
}

function playAudio(element: string, source: string) {
  const url = readAudioUrl(source)?.replace('--colons--', 'https:').replaceAll('"', '&quot;');
  return url === undefined ? element : `<audio controls src="${url}"`;
}

/** A text in quotes may hold what otherwise ends the argument. */
const ARGUMENT = String.raw`(?:'[^'\n]*'|"[^"\n]*"|\([^()\n]*\)|[^,()'"\n])+`;
const WINDOW_OPEN = new RegExp(String.raw`(<a.*?)window\.open\((${ARGUMENT}),.*?\)`, 'gi');

/**
 * Stored HTML as a page of the app, which opens its links outside and plays its media inside. What it
 * says of a link carries the key.
 */
export function buildPage(html: string, key: string): string {
  const content = html
    .replace(/<video/gi, '<video webkit-playsinline playsinline')
    .replace(/(<a.*?[^\w\n-]href *= *)"([^"]*)"/gi, openByApp)
    .replace(WINDOW_OPEN, '$1openLink($2)')
    .replace(/audio-viewer/gi, 'audio')
    .replace(/<audio source='([\s\S]*?\})'/gi, playAudio)
    .replace(/\starget\s*=\s*"_blank"/gi, '');
  // By a function, since "$&" would mean something in a text.
  return htmlWrapper
    .replace('<body>%1', () => `<body>${content}`)
    .replace('<head>', `<head>${buildLinkScript(key)}`);
}
