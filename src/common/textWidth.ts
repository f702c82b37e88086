const LATIN = Array.from({ length: 94 }, (_, index) => String.fromCharCode(0x21 + index));
const KANA = Array.from({ length: 63 }, (_, index) => String.fromCharCode(0xff61 + index));
const EXTRAS = [...'¢£¬¯¦¥₩ ←↑→↓■°'];

const FULL_LATIN = LATIN.map((char) => String.fromCharCode(char.charCodeAt(0) + 0xfee0));
const FULL_KANA = [
  ...'。「」、・ヲァィゥェォャュョッーアイウエオカキクケコサシスセソタチツテトナニヌネノハヒフヘホマミムメモヤユヨラリルレロワン゛゜',
];
const FULL_EXTRAS = [...'￠￡￢￣￤￥￦\u3000￩￪￫￬￭￮'];

const half = [...LATIN, ...KANA, ...EXTRAS];
const full = [...FULL_LATIN, ...FULL_KANA, ...FULL_EXTRAS];

function convert(text: string, from: readonly string[], to: readonly string[]): string {
  return Array.from(text, (char) => to[from.indexOf(char)] ?? char).join('');
}

/** Voiced kana stay two characters: "ｶﾞ" becomes "カ゛". */
export function convertToFullWidth(text: string): string {
  return convert(text, half, full);
}

export function convertToHalfWidth(text: string): string {
  return convert(text, full, half);
}
