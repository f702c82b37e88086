const style = `
  body { margin: 0; background: #f8f8f8; color: #333; font: 16px/1.7 sans-serif }
  main { max-width: 34em; margin: 0 auto; padding: 32px 20px }
  h1 { font-size: 1.3em; color: #2b6cb0 }
  section { background: #fff; border-radius: 12px; padding: 4px 20px 16px }
  input { display: block; width: 100%; box-sizing: border-box; font: inherit; padding: 10px }
  button { font: inherit; margin-top: 16px; padding: 10px 24px; border: 0; border-radius: 8px;
    background: #61aaee; color: #fff }`;

export const escapeHtml = (text: string) =>
  text.replaceAll(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** A plain page of the service's web site; the body is HTML. */
export function htmlPage(title: string, body: string) {
  const html = `<!doctype html><html lang="ja"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${escapeHtml(title)}</title>
<style>${style}</style><main><h1>${escapeHtml(title)}</h1><section>${body}</section></main></html>`;
  return new Response(html, { headers: { 'content-type': 'text/html; charset=utf-8' } });
}
