import type { ComponentType } from 'react';

interface SceneRoute {
  key: string;
  /** A text key; the logs name the tab by it. */
  title: string;
}

export interface SceneProps {
  isActiveTab: boolean;
}

export interface ScenesState {
  routes: readonly SceneRoute[];
  /** The place of the active tab. */
  index: number;
  tabContentMap: Record<string, ComponentType<SceneProps>>;
  /** A scene is built anew when its key here changes, also while it is frozen. */
  sceneKeys?: Record<string, string>;
}
