export { AppStartGuide } from './AppStartGuide';
