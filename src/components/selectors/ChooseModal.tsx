import { useDeferredValue, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Overlay } from '@/components/Overlay';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ModalScreenHeader } from '@/components/ScreenHeader';
import { colors, column } from '@/components/tokens';

export interface ChooseModalProps {
  /** A text key or text. */
  title?: string;
  visible: boolean;
  setVisible: (visible: boolean) => void;
  /** At the right end of the header. */
  rightComponent?: ReactNode;
  /** Takes the place of closing on the header's back button, but not on the system's. */
  onGoBackPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The page on which something is chosen; it slides over the whole screen. */
export function ChooseModal({
  title,
  visible,
  setVisible,
  rightComponent,
  onGoBackPress,
  containerStyle,
  children,
}: ChooseModalProps) {
  const close = () => setVisible(false);
  return (
    <Overlay animationType="slide" fullScreen isVisible={visible} onRequestClose={close}>
      <SafeAreaView style={[styles.page, containerStyle]}>
        <ModalScreenHeader
          onGoBackPress={onGoBackPress ?? close}
          rightComponent={rightComponent}
          title={title}
        />
        <View style={styles.column}>
          <Later>{children}</Later>
        </View>
      </SafeAreaView>
    </Overlay>
  );
}

/** The page answers the tap at once, and gets its list while it slides in. */
const Later = ({ children }: PropsWithChildren) => useDeferredValue(true, false) && children;

const styles = StyleSheet.create({
  page: { backgroundColor: colors.background.lightGrey },
  // On a tablet, a name and its tick stay close together.
  column: { ...column.page, flex: 1 },
});
