import { Alert, Platform } from 'react-native';
import { inTurn } from './inTurn';
import type { ShowAlert } from './types';

const show: ShowAlert = (title, message, buttons, options) =>
  Alert.alert(title, message, buttons, options);

export const alert = Platform.OS === 'android' ? inTurn(show) : show;

/** The system draws its message boxes itself. */
export const AlertHost = () => null;
