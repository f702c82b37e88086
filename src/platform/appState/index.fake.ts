export { appState } from './standIn';
