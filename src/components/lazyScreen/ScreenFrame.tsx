import { NavigationContext } from '@react-navigation/native';
import { type PropsWithChildren, use } from 'react';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader, type ScreenHeaderProps } from '@/components/ScreenHeader';

type ScreenFrameProps = PropsWithChildren<Pick<ScreenHeaderProps, 'title'>>;

/** Around what takes the place of a screen. Its header leads back where the screen's own does: not in a tab. */
export function ScreenFrame({ children, ...header }: ScreenFrameProps) {
  const navigation = use(NavigationContext);
  const canGoBack = navigation?.getState().type === 'stack' && navigation.canGoBack();
  return (
    <SafeAreaView>
      {canGoBack ? <ScreenHeader {...header} /> : <ScreenHeader {...header} leftComponent={null} />}
      {children}
    </SafeAreaView>
  );
}
