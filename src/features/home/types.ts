import type { Drawing } from '@/components/drawings';
import type { MenuKey } from '@/core/teacher';

export interface MenuItemConfig {
  /** Also the route that the menu opens. */
  key: MenuKey | 'menuCenter';
  /** A text key. */
  name: string;
  icon: Drawing;
  /** Shown while only the kids' records may be opened. */
  gakuhiIcon: Drawing;
}

export interface TsAnnouncementInfo {
  isShow: boolean;
  /** Lines of text with links such as "[title](address)". */
  content: string;
}
