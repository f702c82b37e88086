export { SettingItem, type SettingItemProps } from './components/SettingItem';
