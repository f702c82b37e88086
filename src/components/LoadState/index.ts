// The first screens import single files of this room, and do without the rest.
export { Failure } from './Failure';
export { FailureStrip } from './FailureStrip';
export { Loading } from './Loading';
export { ReloadLine } from './ReloadLine';
export { Retry } from './Retry';
