export { Failure } from './Failure';
export { Loaded } from './Loaded';
export { Loading } from './Loading';
export { Retry } from './Retry';
