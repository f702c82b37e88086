export { PrevNextDate, type PrevNextDateProps } from './PrevNextDate';
