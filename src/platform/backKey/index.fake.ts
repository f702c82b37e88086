import { onBackKey } from './standIn';
import type { AskBeforeUnload, IsHistoryStep, SubscribeCloseRequest } from './types';

export { onBackKey };

export const onCloseRequest: SubscribeCloseRequest = (close) =>
  onBackKey(() => {
    close();
    return true;
  });

export const isHistoryStep: IsHistoryStep = () => false;

export const askBeforeUnload: AskBeforeUnload = () => () => {};
