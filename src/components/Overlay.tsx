import type { ComponentType, ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { KeyboardAvoidingView } from '@/components/KeyboardAvoidingView';
import { Modal, type ModalProps } from '@/components/Modal';
import { colors } from '@/components/tokens';
import { isAndroid } from '@/core/appInfo';

export interface OverlayProps extends Omit<ModalProps, 'visible' | 'transparent'> {
  /**
   * The caller's: the dialog never hides itself. Leave it in place until it has faded out, for
   * otherwise iOS can lose a window that opens meanwhile.
   */
  isVisible?: boolean;
  children?: ReactNode;
  /** Also answers the back key, unless there is an `onRequestClose`. */
  onBackdropPress?: () => void;
  fullScreen?: boolean;
  /** Leaves out the white fill of a full-screen view. */
  transparent?: boolean;
  overlayStyle?: StyleProp<ViewStyle>;
  overlayContainerStyle?: StyleProp<ViewStyle>;
  backdropStyle?: StyleProp<ViewStyle>;
  useKeyboardAvoidingView?: boolean;
  ModalComponent?: ComponentType<ModalProps>;
}

const doNothing = () => {};

export function Overlay({
  isVisible,
  children,
  onBackdropPress = doNothing,
  fullScreen = false,
  transparent = false,
  overlayStyle,
  overlayContainerStyle,
  backdropStyle,
  useKeyboardAvoidingView = false,
  ModalComponent = Modal,
  ...props
}: OverlayProps) {
  const content = (
    <View
      style={[
        fullScreen ? styles.fullScreen : styles.card,
        !transparent && styles.filled,
        overlayStyle,
      ]}
    >
      {children}
    </View>
  );
  return (
    <ModalComponent
      animationType="fade"
      onRequestClose={onBackdropPress}
      {...props}
      transparent
      visible={isVisible === true}
    >
      <View pointerEvents="box-none" style={[styles.container, overlayContainerStyle]}>
        {useKeyboardAvoidingView ? (
          <KeyboardAvoidingView
            useOrigin
            behavior="position"
            style={fullScreen && styles.fullScreen}
            contentContainerStyle={fullScreen && styles.fullScreen}
          >
            {content}
          </KeyboardAvoidingView>
        ) : (
          content
        )}
      </View>
      {/* Last, so that a keyboard and a screen reader start in the content. */}
      <Pressable
        accessible={false}
        onPress={onBackdropPress}
        style={styles.fill}
        tabIndex={-1}
        testID="Overlay__backdrop"
      >
        <View style={[styles.fill, styles.backdrop, backdropStyle]} testID="backdrop" />
      </Pressable>
    </ModalComponent>
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', width: '100%', height: '100%' },
  backdrop: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  container: { zIndex: 1, flex: 1, alignItems: 'center', justifyContent: 'center' },
  fullScreen: { width: '100%', height: '100%' },
  card: {
    padding: 10,
    borderRadius: 8,
    backgroundColor: 'white',
    ...(isAndroid
      ? { elevation: 2 }
      : {
          shadowColor: 'rgba(0, 0, 0, .3)',
          shadowOffset: { width: 0, height: 1 },
          shadowRadius: 4,
        }),
  },
  filled: { backgroundColor: colors.background.primary },
});
