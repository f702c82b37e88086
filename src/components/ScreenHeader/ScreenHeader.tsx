import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { CenterComponent } from './CenterComponent';
import { LeftComponent, type LeftComponentProps } from './LeftComponent';
import { SCREEN_HEADER_HEIGHT, SCREEN_HEADER_SIDE_WIDTH } from './size';

export interface ScreenHeaderProps {
  title?: string;
  /** Asked before the screen is left, whichever way the user leaves it. */
  onGoBackPress?: LeftComponentProps['onPress'];
  disabledGoBack?: boolean;
  /** Off: the back button calls `onGoBackPress` and leaves the screen alone. */
  isGoBack?: boolean;
  /** Both sides have one width, so that the title stays in the middle. */
  sideWidth?: number;
  leftComponent?: ReactNode;
  centerComponent?: ReactNode;
  rightComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

export function ScreenHeader({
  title = i18nKeys.QK_PRODUCTION_NAME,
  onGoBackPress,
  disabledGoBack = false,
  isGoBack = true,
  sideWidth = SCREEN_HEADER_SIDE_WIDTH,
  leftComponent = (
    <LeftComponent disabled={disabledGoBack} isGoBack={isGoBack} onPress={onGoBackPress} />
  ),
  centerComponent = <CenterComponent text={title} />,
  rightComponent,
  containerStyle,
}: ScreenHeaderProps) {
  return (
    <View style={[styles.bar, containerStyle]}>
      <View style={[styles.side, { flexBasis: sideWidth }]}>{leftComponent}</View>
      <View style={styles.center}>{centerComponent}</View>
      <View style={[styles.side, styles.right, { flexBasis: sideWidth }]}>{rightComponent}</View>
    </View>
  );
}

/** For full-screen panels, which close themselves in `onGoBackPress`. */
export const ModalScreenHeader = (props: Omit<ScreenHeaderProps, 'isGoBack'>) => (
  <ScreenHeader {...props} isGoBack={false} />
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SCREEN_HEADER_HEIGHT,
    paddingHorizontal: 10,
    backgroundColor: colors.background.primaryBlue,
  },
  side: { alignSelf: 'stretch', justifyContent: 'center', overflow: 'hidden' },
  right: { alignItems: 'flex-end' },
  center: { flex: 1, alignItems: 'center' },
});
