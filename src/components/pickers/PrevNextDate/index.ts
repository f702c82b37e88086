export { addMonth } from './addMonth';
export { PrevNextDate, type PrevNextDateProps } from './PrevNextDate';
