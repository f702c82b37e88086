import type { LayoutChangeEvent, TextProps } from 'react-native';

const smallestShare = 0.75;

/** A long title is written smaller before it is cut. Browsers can't do that by themselves. */
function fit(title: HTMLElement) {
  if (title.style.fontSize) title.style.fontSize = '';
  delete title.dataset.fitted;
  if (title.scrollWidth <= title.clientWidth) return;
  const size = parseFloat(getComputedStyle(title).fontSize);
  const share = Math.max(smallestShare, (title.clientWidth - 1) / title.scrollWidth);
  title.style.fontSize = `${size * share}px`;
  title.dataset.fitted = 'true';
}

// A title that has become small keeps its width, and hears nothing of the room that a turned tablet offers.
window.addEventListener('resize', () => {
  document.querySelectorAll<HTMLElement>('[data-fitted]').forEach(fit);
});

export const fittingTitle: TextProps = {
  onLayout({ nativeEvent }: LayoutChangeEvent) {
    const title = 'target' in nativeEvent && nativeEvent.target;
    if (title instanceof HTMLElement) fit(title);
  },
};
export const fitTitle = (_title: string) => fittingTitle;
