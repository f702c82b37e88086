import type { ComponentType } from 'react';

export interface LaunchProperties {
  /** The system started the app only to hand it a push message. */
  isHeadless?: boolean;
}

/** `load` runs when the system first asks for the user interface, which a push message does not. */
export type RegisterRoot = (load: () => ComponentType<LaunchProperties>) => void;

/**
 * Starts the newer release of the app, where it comes from a server; `confirm` asks first if something typed
 * would be lost. Rejects where there is none.
 */
export type ReloadApp = (confirm: (reload: () => void) => void) => Promise<void>;
