export { isHistoryStep, onCloseRequest } from './closeRequests';
export { onBackKey } from './standIn';
