import {
  KeyboardAvoidingView as AvoidingView,
  KeyboardAwareScrollView as AwareScrollView,
  KeyboardProvider as Provider,
} from 'react-native-keyboard-controller';
import type { KeyboardViews } from './types';

export const KeyboardProvider: KeyboardViews['KeyboardProvider'] = ({ children }) => (
  <Provider>{children}</Provider>
);

/** Measures where it stands on the screen, below whatever bars. */
export const KeyboardAvoidingView: KeyboardViews['KeyboardAvoidingView'] = (props) => (
  <AvoidingView automaticOffset {...props} />
);

export const KeyboardAwareScrollView: KeyboardViews['KeyboardAwareScrollView'] = (props) => (
  <AwareScrollView {...props} />
);
