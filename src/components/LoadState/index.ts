export { Failure } from './Failure';
export { Loading } from './Loading';
export { Retry } from './Retry';
