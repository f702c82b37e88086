import { colors, font } from '@/components/tokens';
import { isIos } from '@/core/appInfo';

/** The look of what the service's text editor writes. */
const contentStyles = `
  body { font: ${font.size.l}px/1.7 system-ui, sans-serif; color: ${colors.text.primary};
    -webkit-text-size-adjust: 100%; text-size-adjust: 100%;
    line-break: strict; text-wrap: pretty; }
  p, ul, ol, dl, table, blockquote, pre, figure { margin: 0 0 .6em; }
  h1, h2, h3, h4, h5, h6 { margin: .8em 0 .4em; line-height: 1.4; }
  h1 { font-size: 1.4em; } h2 { font-size: 1.25em; } h3 { font-size: 1.1em; }
  h4, h5, h6 { font-size: 1em; }
  body > :first-child { margin-top: 0; }
  ul, ol { padding-left: 1.5em; }
  a { color: ${colors.text.link}; }
  blockquote { padding: .2em 0 .2em 1em; border-left: 4px solid ${colors.line.primary};
    color: ${colors.text.secondary}; }
  pre { white-space: pre-wrap; }
  hr { margin: 1em 0; border: 0; border-top: 1px solid ${colors.line.primary}; }
  table { display: block; overflow-x: auto; border-collapse: collapse; }
  th, td { padding: .4em .6em; border: 1px solid ${colors.line.primary}; }
  figure { text-align: center; } figcaption { color: ${colors.text.secondary}; font-size: .9em; }
  video { max-width: 100%; height: auto; } audio { width: 100%; }
`;

/**
 * Lets a press open a link, and nothing else: stored text may hold scripts. It runs before them and
 * takes itself out of the page, so that they find no key to speak in its name.
 */
export const buildLinkScript = (key: string) => `<script>
  (function () {
    var app = window.ReactNativeWebView;
    var write = JSON.stringify;
    var isPressed = false;
    document.currentScript.remove();
    window.addEventListener('click', function (event) {
      isPressed = event.isTrusted;
      setTimeout(function () { isPressed = false; });
    }, true);
    window.openLink = function (url) {
      if (isPressed) app.postMessage(write({ type: 'linking', url: url, key: '${key}' }));
    };
  })();
</script>`;

/**
 * Tells the app how high the page is. A new height of the view resizes the page in turn: every other
 * resize is passed over, so that the two cannot drive each other up, unless the width has changed.
 */
const script = `
  (function () {
    var toldHeight;
    var width = window.innerWidth;
    var resizes = 0;
    function tellSize() {
      var body = document.body;
      // A frame that is still out of sight would seem to be empty, or endless.
      if (!body.clientWidth) return void requestAnimationFrame(tellSize);
      if (body.scrollHeight === toldHeight) return;
      toldHeight = body.scrollHeight;
      var size = { type: 'resize', height: toldHeight, width: body.scrollWidth };
      window.ReactNativeWebView.postMessage(JSON.stringify(size));
    }
    // The text is there before its pictures are.
    tellSize();
    window.addEventListener('load', tellSize);
    window.addEventListener('resize', function () {
      var isTurned = window.innerWidth !== width;
      width = window.innerWidth;
      resizes += 1;
      if (resizes % 2 === 1 || isTurned) tellSize();
    });
  })();
`;

/** The page around a piece of stored HTML, which takes the place of "%1". */
export const htmlWrapper = `<!DOCTYPE html>
<html lang="ja">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>
  ${contentStyles}
  body { margin: 0; display: flow-root; }
  * { word-break: break-word !important; }
  /* Japanese lines end with a phrase where the browser can tell them. */
  @supports (word-break: auto-phrase) {
    * { word-break: auto-phrase !important; overflow-wrap: anywhere !important; }
  }
  .insert-by-editor { width: 99%; }
  img { max-width: 100% !important; height: auto !important; }
  ${isIos ? '* { font-family: System-ui; }' : ''}
</style>
</head>
<body>%1</body>
<script>${script}</script>
</html>`;
