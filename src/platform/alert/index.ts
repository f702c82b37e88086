import { Alert, Platform } from 'react-native';
import { inTurn } from './inTurn';
import type { ShowAlert } from './types';

const show: ShowAlert = (title, message, buttons, options) =>
  Alert.alert(title, message, buttons, options);

/** A dialog that is just closing would take a new alert down with it on iOS. */
const IOS_DELAY = 100;
const showLater: ShowAlert = (...box) => void setTimeout(() => show(...box), IOS_DELAY);

export const alert = Platform.OS === 'android' ? inTurn(show) : showLater;

/** The system draws its message boxes itself. */
export const AlertHost = () => null;
