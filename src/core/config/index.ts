export { CurrentConfig } from './currentConfig';
export { isTestBuild } from './isTestBuild';
export { serverConfig } from './serverConfig';
