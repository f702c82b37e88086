export { CurrentConfig } from './currentConfig';
export { serverConfig } from './serverConfig';
