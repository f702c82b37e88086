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
  isOnPanel?: LeftComponentProps['isOnPanel'];
  /**
   * Both sides have one width, so that the title stays in the middle. A long title takes what
   * they have to spare, and a long action what it needs.
   */
  sideWidth?: number;
  leftComponent?: ReactNode;
  centerComponent?: ReactNode;
  rightComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What the back button needs of its side. */
const BACK_WIDTH = 60;

export function ScreenHeader({
  title = i18nKeys.QK_PRODUCTION_NAME,
  onGoBackPress,
  disabledGoBack = false,
  isGoBack = true,
  isOnPanel,
  sideWidth = SCREEN_HEADER_SIDE_WIDTH,
  leftComponent,
  centerComponent = <CenterComponent text={title} />,
  rightComponent,
  containerStyle,
}: ScreenHeaderProps) {
  const hasBack = leftComponent === undefined;
  const left = hasBack ? Math.min(BACK_WIDTH, sideWidth) : leftComponent ? sideWidth : 0;
  const right = rightComponent ? sideWidth : 0;
  const gap = rightComponent ? 8 : 0;
  return (
    <View style={[styles.bar, containerStyle]}>
      <View style={[styles.side, { minWidth: left }]}>
        {hasBack ? (
          <LeftComponent
            disabled={disabledGoBack}
            isGoBack={isGoBack}
            isOnPanel={isOnPanel}
            onPress={onGoBackPress}
          />
        ) : (
          leftComponent
        )}
      </View>
      <View style={styles.middle}>
        <View style={[styles.spare, { flexBasis: sideWidth - left + gap }]} />
        <View style={styles.center}>{centerComponent}</View>
        <View style={[styles.spare, { flexBasis: sideWidth - right }]} />
      </View>
      <View style={[styles.side, styles.right, { minWidth: right, marginLeft: gap }]}>
        {rightComponent}
      </View>
    </View>
  );
}

/** For full-screen panels, which close themselves in `onGoBackPress`. */
export const ModalScreenHeader = (props: Omit<ScreenHeaderProps, 'isGoBack' | 'isOnPanel'>) => (
  <ScreenHeader {...props} isGoBack={false} isOnPanel />
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SCREEN_HEADER_HEIGHT,
    paddingHorizontal: 10,
    backgroundColor: colors.background.primaryBlue,
  },
  side: { alignSelf: 'stretch', justifyContent: 'center', maxWidth: '40%', overflow: 'hidden' },
  right: { alignItems: 'flex-end' },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  spare: { flexShrink: 1 },
  center: {
    flexGrow: 1,
    flexShrink: 0,
    alignItems: 'center',
    maxWidth: '100%',
    paddingHorizontal: 8,
  },
});
