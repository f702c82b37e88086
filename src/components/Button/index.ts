export { Button, type ButtonProps } from './Button';
export { ButtonPair } from './ButtonPair';
export { cancelTheme, deleteTheme } from './buttonStyle';
export { clickOnce } from './clickOnce';
export { ListButton, MainButton } from './MainButton';
