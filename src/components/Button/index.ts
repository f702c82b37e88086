export { Button, type ButtonProps } from './Button';
export { clickOnce } from './clickOnce';
export { ListButton } from './ListButton';
export { MainButton } from './MainButton';
