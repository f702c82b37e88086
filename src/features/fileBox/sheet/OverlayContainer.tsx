import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from '@/components/BottomSheet';
import type { GlyphName } from '@/components/Icon';
import { useOrientationChange } from '@/core/hooks';
import { SheetButtons, type SheetButtonsProps } from './SheetButtons';
import { SheetTitle } from './SheetTitle';

export interface OverlayContainerProps extends Partial<SheetButtonsProps> {
  visible: boolean;
  onClose: () => void;
  /** Also picks the picture beside it, as for a file of that name. */
  title?: string;
  /** Takes the place of the title's text. */
  titleComponent?: ReactNode;
  /** A glyph in place of the picture. */
  titleIconName?: GlyphName;
  titleIconColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The sheet of the file box. It holds what a thumb has to reach, so it stands at the lower edge. */
export function OverlayContainer({
  visible,
  onClose,
  onOk,
  title,
  titleComponent,
  titleIconName,
  titleIconColor,
  hasCancelBtn = true,
  hasOkBtn = true,
  isLoading = false,
  containerStyle,
  children,
  ...buttons
}: OverlayContainerProps) {
  const { height } = useOrientationChange();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet isVisible={visible} onClose={onClose}>
      <View style={[{ height: height * 0.8 }, containerStyle]}>
        <SheetTitle
          iconColor={titleIconColor}
          iconName={titleIconName}
          isLoading={isLoading}
          onClose={onClose}
          title={title}
          titleComponent={titleComponent}
        />
        <View style={styles.content}>{children}</View>
        <SheetButtons
          {...buttons}
          hasCancelBtn={hasCancelBtn}
          hasOkBtn={hasOkBtn}
          isLoading={isLoading}
          onCancel={onClose}
          onOk={onOk}
        />
      </View>
      <View style={{ height: bottom }} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
});
