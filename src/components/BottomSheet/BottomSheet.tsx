import type { ReactNode } from 'react';
import { StyleSheet, type DimensionValue } from 'react-native';
import { Overlay } from '@/components/Overlay';
import { colors } from '@/components/tokens';
import { RisingSheet } from './RisingSheet';

interface BottomSheetProps {
  isVisible: boolean;
  onClose: () => void;
  /** Without it, that of the content. */
  height?: DimensionValue;
  children: ReactNode;
}

/** Stands at the lower edge, where the thumb is. */
export const BottomSheet = ({ isVisible, onClose, height, children }: BottomSheetProps) => (
  <Overlay
    isVisible={isVisible}
    onBackdropPress={onClose}
    overlayContainerStyle={styles.container}
    overlayStyle={[styles.place, { height }]}
  >
    <RisingSheet>{children}</RisingSheet>
  </Overlay>
);

const styles = StyleSheet.create({
  container: { justifyContent: 'flex-end' },
  // The sheet inside is what shows.
  place: {
    width: '100%',
    maxHeight: '100%',
    padding: 0,
    backgroundColor: colors.background.transparent,
    boxShadow: 'none',
    elevation: 0,
  },
});
