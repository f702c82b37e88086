export { askBeforeUnload } from './askBeforeUnload';
export { isHistoryStep, onCloseRequest } from './closeRequests';
export { onBackKey } from './standIn';
