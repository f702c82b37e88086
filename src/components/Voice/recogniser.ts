import { speech } from '@/platform/speech';
import type { SpeechLanguage, SpeechListeners } from '@/platform/speech/types';

/** The device recognises for one button at a time, so what a button asks for concerns them all. */
let attempt: { isAsking: boolean } | undefined;

/** While the system asks for the microphone, the app is not active, and yet nobody has left it. */
export const isAskingUser = () => attempt?.isAsking ?? false;

/**
 * Listens as soon as the user allows it; false when that is refused. Whoever stops meanwhile must
 * find the microphone off, so then nothing begins.
 */
export async function listen(
  ask: () => Promise<boolean>,
  language: SpeechLanguage,
  listeners: SpeechListeners,
): Promise<boolean> {
  const own = { isAsking: true };
  attempt = own;
  try {
    await speech.destroy();
    const isAllowed = await ask();
    if (attempt !== own) return true;
    if (isAllowed) await speech.start(language, listeners);
    return isAllowed;
  } finally {
    own.isAsking = false;
  }
}

/** What has been said until now still arrives. */
export async function stopListening() {
  attempt = undefined;
  await speech.stop();
}

export async function endListening() {
  attempt = undefined;
  await speech.destroy();
}
