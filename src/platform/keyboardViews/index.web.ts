export { KeyboardAvoidingView, KeyboardAwareScrollView, KeyboardProvider } from './plain';
