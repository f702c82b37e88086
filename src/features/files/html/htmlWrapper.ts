import { isIos } from '@/core/appInfo';
import { contentStyles } from './contentStyles';

/**
 * Tells the app how high the page is. A new height of the view resizes the page in turn: every other
 * resize is passed over, so that the two cannot drive each other up, unless the width has changed.
 */
const script = `
  function tellApp(message) {
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  }
  function openLink(url) {
    tellApp({ type: 'linking', url: url });
  }
  (function () {
    var toldHeight;
    var width = window.innerWidth;
    var resizes = 0;
    function tellSize() {
      var height = document.body.scrollHeight;
      if (height === toldHeight) return;
      toldHeight = height;
      tellApp({ type: 'resize', height: height, width: document.body.scrollWidth });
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
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>
  ${contentStyles}
  body { margin: 0; display: flow-root; }
  * { word-break: break-word !important; }
  .insert-by-editor { width: 99%; }
  img { max-width: 100% !important; height: auto !important; }
  ${isIos ? '* { font-family: System-ui; }' : ''}
</style>
</head>
<body>%1</body>
<script>${script}</script>
</html>`;
