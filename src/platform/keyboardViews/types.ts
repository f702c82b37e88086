import type { PropsWithChildren, ReactNode, RefCallback } from 'react';
import type {
  ScrollViewInstance,
  ScrollViewProps,
  StyleProp,
  ViewProps,
  ViewStyle,
} from 'react-native';

export interface KeyboardAvoidingViewProps extends ViewProps {
  enabled?: boolean;
  behavior?: 'height' | 'padding' | 'position';
  /** Room between the keyboard and the view. */
  keyboardVerticalOffset?: number;
  /** Style of the content when the behaviour is "position". */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export interface KeyboardAwareScrollViewProps extends Omit<ScrollViewProps, 'ref'> {
  ref?: RefCallback<ScrollViewInstance>;
  /** Room between the keyboard and the line that is typed. */
  bottomOffset?: number;
  /** Leaves the content where it is when the keyboard goes. */
  disableScrollOnKeyboardHide?: boolean;
}

export interface KeyboardViews {
  /** Once around the app; the two views read the keyboard's height from it. */
  KeyboardProvider: (props: PropsWithChildren) => ReactNode;
  KeyboardAvoidingView: (props: KeyboardAvoidingViewProps) => ReactNode;
  /** Scrolls the focused field above the keyboard. */
  KeyboardAwareScrollView: (props: KeyboardAwareScrollViewProps) => ReactNode;
}
