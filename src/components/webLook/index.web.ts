import { store } from '@/core/store';
import './webLook.css';

/** The browser picks the shapes of Japanese characters by it, and a screen reader its voice. */
function nameLanguage() {
  const { lang } = store.getState();
  if (document.documentElement.lang !== lang) document.documentElement.lang = lang;
}

nameLanguage();
store.subscribe(nameLanguage);

/** The focus shows for as long as the keyboard leads. */
function markKeys({ type }: Event) {
  document.documentElement.toggleAttribute('data-keys', type === 'keydown');
}

window.addEventListener('keydown', markKeys, true);
window.addEventListener('pointerdown', markKeys, true);
