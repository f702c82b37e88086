export type AppStateName = 'active' | 'background' | 'inactive';

export interface AppStateSource {
  current(): AppStateName;
  /** Tells every change; returns the way to stop. */
  subscribe(listener: (state: AppStateName) => void): () => void;
}

export interface AppStateControls {
  set(state: AppStateName): void;
}
