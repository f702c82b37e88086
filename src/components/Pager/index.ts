export { hiddenPage } from './paging';
export { Pager, type PagerProps } from './Pager';
