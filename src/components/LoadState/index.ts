export { Failure } from './Failure';
export { FailureStrip } from './FailureStrip';
export { Loading } from './Loading';
export { ReloadLine } from './ReloadLine';
export { Retry } from './Retry';
