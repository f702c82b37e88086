export { Button, type ButtonProps } from './Button';
export { clickOnce } from './clickOnce';
