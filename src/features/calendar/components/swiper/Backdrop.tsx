import { Pressable, type ViewStyle } from 'react-native';

interface BackdropProps {
  onPress: () => void;
  style: ViewStyle;
}

/** What lies around the cards; a screen reader and the keyboard have the close button. */
export const Backdrop = (props: BackdropProps) => (
  <Pressable accessible={false} tabIndex={-1} {...props} />
);

/** Lets the first and the last card stand in the middle. */
export const CalendarSwiperStartAndEndPadComponent = ({
  width,
  onPress,
}: Pick<BackdropProps, 'onPress'> & { width: number }) => (
  <Backdrop onPress={onPress} style={{ width }} />
);
