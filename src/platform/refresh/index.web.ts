export { RefreshControl } from './RefreshControl';
export { ReloadLine } from './ReloadLine';
