export interface TabRoute {
  key: string;
  /** A text key or text; logs name the tab by it untranslated. */
  title: string;
  badge?: number;
  showCustomBadge?: boolean;
}
