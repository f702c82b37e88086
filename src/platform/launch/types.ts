import type { ComponentType } from 'react';

export interface LaunchProperties {
  /** The system started the app only to hand it a push message. */
  isHeadless?: boolean;
}

/** `load` runs when the system first asks for the user interface, which a push message does not. */
export type RegisterRoot = (load: () => ComponentType<LaunchProperties>) => void;

/** Fetches the whole app anew, where it comes from a server and its code can be gone. */
export type ReloadApp = () => Promise<void>;
