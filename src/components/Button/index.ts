export { Button, type ButtonProps } from './Button';
export { clickOnce } from './clickOnce';
export { DialogButtons } from './DialogButtons';
export { ListButton } from './ListButton';
export { MainButton } from './MainButton';
export { cancelTheme, deleteTheme } from './themes';
