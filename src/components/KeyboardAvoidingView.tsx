import {
  KeyboardAvoidingView as AvoidingView,
  KeyboardAwareScrollView,
} from '@/platform/keyboardViews';
import type {
  KeyboardAvoidingViewProps as AvoidingProps,
  KeyboardAwareScrollViewProps as AwareProps,
} from '@/platform/keyboardViews/types';

type ScrollingProps = Omit<AwareProps, 'bottomOffset' | 'disableScrollOnKeyboardHide'> & {
  useOrigin?: false;
  /** Room between the keyboard and the field that is typed into. */
  extraScrollHeight?: number;
  /**
   * Whether the content scrolls back when the keyboard goes. Off, since who closes it to look at the
   * form wants to find the same place.
   */
  enableResetScrollToCoords?: boolean;
};

export type KeyboardAvoidingViewProps = (AvoidingProps & { useOrigin: true }) | ScrollingProps;

/** Keeps fields above the keyboard: a scrolling form or, with `useOrigin`, a box that moves up. */
export function KeyboardAvoidingView(props: KeyboardAvoidingViewProps) {
  if (props.useOrigin) {
    const { useOrigin: _, ...boxProps } = props;
    return <AvoidingView {...boxProps} />;
  }
  const { useOrigin: _, extraScrollHeight, enableResetScrollToCoords, ...scrollProps } = props;
  return (
    <KeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      bottomOffset={extraScrollHeight}
      disableScrollOnKeyboardHide={!enableResetScrollToCoords}
      {...scrollProps}
    />
  );
}
