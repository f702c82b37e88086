export { MenuGroup } from './components/MenuGroup';
export { MenuItem, type MenuItemProps } from './components/MenuItem';
export { SettingItem, type SettingItemProps } from './components/SettingItem';
