import { onBackKey } from './standIn';
import type { SubscribeCloseRequest } from './types';

export { onBackKey };

export const onCloseRequest: SubscribeCloseRequest = (close) =>
  onBackKey(() => {
    close();
    return true;
  });
