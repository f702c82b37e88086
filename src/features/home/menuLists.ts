import type { MenuVisibility } from '@/core/store';

const isVisible = ({ visible }: MenuVisibility) => visible;
const isHidden = ({ visible }: MenuVisibility) => !visible;

export const getVisibleNames = (menus: readonly MenuVisibility[]) =>
  menus.filter(isVisible).map(({ menuName }) => menuName);

export const getHiddenNames = (menus: readonly MenuVisibility[]) =>
  menus.filter(isHidden).map(({ menuName }) => menuName);

/**
 * A teacher's own list after the menus that are open to the teacher have changed: what has been taken
 * away is gone, what is new stands behind the shown menus. Without a change the list is returned itself.
 */
export function rebuildMenus(
  stored: MenuVisibility[],
  defaultMenus: readonly MenuVisibility[],
): MenuVisibility[] {
  const enabled = new Set(defaultMenus.map(({ menuName }) => menuName));
  const known = new Set(stored.map(({ menuName }) => menuName));
  const left = stored.filter(({ menuName }) => enabled.has(menuName));
  const added = defaultMenus.filter(({ menuName }) => !known.has(menuName));
  if (left.length === stored.length && added.length === 0) return stored;
  return [...left.filter(isVisible), ...added, ...left.filter(isHidden)];
}

/** Moves a menu to the end of the shown ones, or of the hidden ones. */
export function moveMenu(
  menus: readonly MenuVisibility[],
  menuName: string,
  visible: boolean,
): MenuVisibility[] {
  const others = menus.filter((menu) => menu.menuName !== menuName);
  const moved = { menuName, visible };
  const [shown, hidden] = [others.filter(isVisible), others.filter(isHidden)];
  return visible ? [...shown, moved, ...hidden] : [...shown, ...hidden, moved];
}

/** Whether both lists hold the same elements in the same order. */
export function arraysEqual<Item>(
  one: readonly Item[] | undefined,
  other: readonly Item[] | undefined,
): boolean {
  if (one === other) return true;
  if (!one || !other || one.length !== other.length) return false;
  return one.every((item, index) => item === other[index]);
}
