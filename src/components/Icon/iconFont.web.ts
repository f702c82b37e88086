export const ICON_FONT = 'icomoon';

const address: string = require('~assets/fonts/icomoon.ttf');

// Until the font is there its places stay empty, and then fill without a new drawing.
const font = new FontFace(ICON_FONT, `url("${address}")`, { display: 'block' });
document.fonts.add(font);
font.load().catch(() => {
  // The places of the icons stay empty; what they stand for has a name as well.
});
