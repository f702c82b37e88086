import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type DimensionValue } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay } from '@/components/Overlay';
import { colors } from '@/components/tokens';
import { RisingSheet } from './RisingSheet';
import { SheetButtons, type SheetButtonsProps } from './SheetButtons';
import { SheetTitle, type SheetTitleProps } from './SheetTitle';

export interface BottomSheetProps
  extends Partial<SheetButtonsProps>, Omit<SheetTitleProps, 'onClose'> {
  isVisible: boolean;
  onClose: () => void;
  /** For a list that scrolls itself. Without it, that of the content. */
  height?: DimensionValue;
  children?: ReactNode;
}

/**
 * Stands at the lower edge, where the thumb is. A `title` brings its title row, `onOk` the pill of
 * cancel and OK; without a title the content fills the sheet by itself.
 */
export function BottomSheet({ isVisible, onClose, height, children, ...frame }: BottomSheetProps) {
  return (
    <Overlay
      isVisible={isVisible}
      onBackdropPress={onClose}
      overlayContainerStyle={styles.container}
      overlayStyle={[styles.place, { height }]}
    >
      <RisingSheet>
        {frame.title === undefined ? (
          children
        ) : (
          <Framed {...frame} isScrolling={height === undefined} onClose={onClose}>
            {children}
          </Framed>
        )}
      </RisingSheet>
    </Overlay>
  );
}

type FramedProps = Omit<BottomSheetProps, 'isVisible' | 'height'> & { isScrolling: boolean };

function Framed({
  title,
  icon,
  iconColor,
  picture,
  onOk,
  isScrolling,
  children,
  ...buttons
}: FramedProps) {
  const { bottom } = useSafeAreaInsets();
  const { loading, onClose } = buttons;
  return (
    <>
      <SheetTitle {...{ title, icon, iconColor, picture, loading, onClose }} />
      {isScrolling ? (
        <ScrollView
          contentContainerStyle={styles.rows}
          keyboardShouldPersistTaps="handled"
          style={styles.scroll}
        >
          {children}
        </ScrollView>
      ) : (
        <View style={styles.content}>{children}</View>
      )}
      {onOk && <SheetButtons {...buttons} onOk={onOk} />}
      <View style={{ height: bottom }} />
    </>
  );
}

const styles = StyleSheet.create({
  container: { justifyContent: 'flex-end' },
  // The sheet inside is what shows.
  place: {
    width: '100%',
    maxWidth: 720,
    maxHeight: '90%',
    padding: 0,
    backgroundColor: colors.background.transparent,
    boxShadow: 'none',
    elevation: 0,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  // The line below the last row falls off the edge.
  rows: { marginBottom: -1 },
  content: { flex: 1 },
});
