export { onCloseRequest } from './closeRequests';
export { onBackKey } from './standIn';
