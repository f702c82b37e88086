import { findFocusedRoute, type LinkingOptions } from '@react-navigation/native';
import type { Routes } from '@/core/navigation';

/**
 * Gives the browser's back and forward buttons their meaning. The address shows the name of the
 * screen alone, never what it was opened with, and a reload starts like a start of the app: a
 * device locked to a kiosk must not leave it by an address.
 */
export const pageHistory: LinkingOptions<Routes> = {
  prefixes: [],
  getInitialURL: () => null,
  subscribe: () => () => {},
  getStateFromPath: () => undefined,
  getPathFromState: (state) => `/${findFocusedRoute(state)?.name ?? ''}`,
};
