import type { ComponentType } from 'react';

export interface RefreshControlProps {
  refreshing: boolean;
  onRefresh?: () => void;
  /** Names the button that stands in for pulling with a mouse or keyboard; translated. */
  label?: string;
}

/** For the `refreshControl` property of lists and scroll views. */
export type RefreshControlComponent = ComponentType<RefreshControlProps>;

export interface ReloadLineProps {
  /** For screen readers; translated. */
  label: string;
}
