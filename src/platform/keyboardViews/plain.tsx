import { ScrollView, View } from 'react-native';
import type { KeyboardViews } from './types';

/** For systems that make room for their keyboard themselves. */
export const KeyboardProvider: KeyboardViews['KeyboardProvider'] = ({ children }) => children;

export const KeyboardAvoidingView: KeyboardViews['KeyboardAvoidingView'] = (props) => (
  <View {...props} />
);

export const KeyboardAwareScrollView: KeyboardViews['KeyboardAwareScrollView'] = (props) => (
  <ScrollView {...props} />
);
