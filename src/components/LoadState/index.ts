export { Failure } from './Failure';
export { FailureStrip } from './FailureStrip';
export { FloatingSpinner } from './FloatingSpinner';
export { Loading } from './Loading';
export { ReloadLine } from './ReloadLine';
export { Retry } from './Retry';
