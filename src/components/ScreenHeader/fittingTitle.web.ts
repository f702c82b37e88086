import type { LayoutChangeEvent, TextProps } from 'react-native';

const shares = [0.95, 0.9, 0.85, 0.8, 0.75];

/** Tells fractions of a point, too, for which a browser cuts a word. */
function isCut(title: HTMLElement) {
  const text = document.createRange();
  text.selectNodeContents(title);
  return text.getBoundingClientRect().width > title.getBoundingClientRect().width;
}

/** A long title is written smaller before it is cut. Browsers can't do that by themselves. */
function fit(title: HTMLElement) {
  if (title.style.fontSize) title.style.fontSize = '';
  delete title.dataset.fitted;
  const size = parseFloat(getComputedStyle(title).fontSize);
  // In steps, since letters on whole points do not shrink evenly.
  for (const share of shares) {
    if (!isCut(title)) return;
    title.style.fontSize = `${size * share}px`;
    title.dataset.fitted = 'true';
  }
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
