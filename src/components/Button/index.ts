export { Button, type ButtonProps } from './Button';
export { ButtonPair } from './ButtonPair';
export { clickOnce } from './clickOnce';
export { ListButton } from './ListButton';
export { MainButton } from './MainButton';
export { cancelTheme, deleteTheme } from './themes';
