import type { LayoutChangeEvent, TextProps } from 'react-native';

const smallestShare = 0.75;

/** A long title is written smaller before it is cut. Browsers can't do that by themselves. */
function fit({ nativeEvent }: LayoutChangeEvent) {
  const title = 'target' in nativeEvent && nativeEvent.target;
  if (!(title instanceof HTMLElement)) return;
  if (title.style.fontSize) title.style.fontSize = '';
  if (title.scrollWidth <= title.clientWidth) return;
  const size = parseFloat(getComputedStyle(title).fontSize);
  const share = Math.max(smallestShare, (title.clientWidth - 1) / title.scrollWidth);
  title.style.fontSize = `${size * share}px`;
}

export const fittingTitle: TextProps = { onLayout: fit };
export const fitTitle = (_title: string) => fittingTitle;
