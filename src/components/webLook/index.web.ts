import { store } from '@/core/store';
import { AppLang } from '@/i18n';
import './webLook.css';

/** The browser picks the shapes of Japanese characters by it, and a screen reader its voice. */
function nameLanguage() {
  const { lang } = store.getState();
  if (document.documentElement.lang !== lang) document.documentElement.lang = lang;
}

nameLanguage();
store.subscribe(nameLanguage);

const JAPANESE = /[\u3041-\u30ff\u4e00-\u9fff]/;

/** In an English app, people's texts stay what they are: Japanese in their characters, lines and sound. */
export const asWritten = (text: unknown, lang: string) =>
  lang !== AppLang.JP && JAPANESE.test(String(text)) ? { lang: 'ja' } : undefined;

/** The focus shows for as long as the keyboard leads; whoever types a text may have tapped the field. */
function markKeys(event: KeyboardEvent | PointerEvent) {
  const isKey = event instanceof KeyboardEvent;
  const isTyping = event.target instanceof Element && event.target.matches('input, textarea');
  if (isKey && isTyping && event.key !== 'Tab') return;
  document.documentElement.toggleAttribute('data-keys', isKey);
}

window.addEventListener('keydown', markKeys, true);
window.addEventListener('pointerdown', markKeys, true);

const TICKED = '[role=checkbox], [role=radio], [role=switch], [role=menuitem], [role=tab]';

/** The browser presses only buttons with the space key; what is ticked or chosen expects it, too. */
function pressWithSpace(event: KeyboardEvent) {
  const { key, target } = event;
  if (key !== ' ' && key !== 'Enter') return;
  if (!(target instanceof HTMLElement) || !target.matches(TICKED)) return;
  // A link among them knows that key itself.
  if (key === 'Enter' && target.matches('a')) return;
  // Else a row around it that is a button would be pressed, too.
  event.preventDefault();
  if (key === ' ') target.click();
}

window.addEventListener('keydown', pressWithSpace, true);
