/** The hardware back key; the newest listener is asked first and answers whether it took the press. */
export type SubscribeBackKey = (listener: () => boolean) => () => void;

export interface BackKeyControls {
  /** Whether a listener took the press. */
  press(): boolean;
}

/**
 * Whatever else closes a window that lies above the screen: the back key of a phone, the escape key and
 * the back button of a browser. Only the window that was opened last is asked.
 */
export type SubscribeCloseRequest = (close: () => void) => () => void;

/**
 * Whether the browser's history is just taking the user elsewhere. More than one step, or a second one
 * before the first has come to its end, replaces the whole stack and is no going back to the navigator.
 */
export type IsHistoryStep = () => boolean;

/**
 * Until the returned function is called, a browser asks before a reload or a closed tab takes what was
 * typed. Phones keep their apps.
 */
export type AskBeforeUnload = () => () => void;
