import { BackHandler } from 'react-native';
import type {
  AskBeforeUnload,
  IsHistoryStep,
  SubscribeBackKey,
  SubscribeCloseRequest,
} from './types';

export const onBackKey: SubscribeBackKey = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};

export const onCloseRequest: SubscribeCloseRequest = (close) =>
  onBackKey(() => {
    close();
    return true;
  });

export const isHistoryStep: IsHistoryStep = () => false;

export const askBeforeUnload: AskBeforeUnload = () => () => {};
