import type { AlertControls } from './alert/types';
import type { AppStateControls } from './appState/types';
import type { LinkControls } from './links/types';
import type { NetworkControls } from './network/types';

/**
 * What feeds the parts of the device that a browser lacks, at `window.device`: in the browser's
 * console, in browser tests and in unit tests. A member exists once its room has been loaded.
 */
export interface DeviceControls {
  alert: AlertControls;
  appState: AppStateControls;
  links: LinkControls;
  network: NetworkControls;
}

declare global {
  interface Window {
    device: DeviceControls;
  }
}

export function offerControls<Name extends keyof DeviceControls>(
  name: Name,
  controls: DeviceControls[Name],
) {
  window.device = { ...window.device, [name]: controls };
}
