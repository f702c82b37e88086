export { Failure } from './Failure';
export { FailureStrip } from './FailureStrip';
export { Loading } from './Loading';
export { Retry } from './Retry';
