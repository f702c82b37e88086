import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { Failure } from '@/components/LoadState';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import type { FailedProps } from './ScreenBoundary';

/** Takes the place of a screen that did not load or broke. */
export function FailedScreen({ onRetry }: FailedProps) {
  const canGoBack = use(NavigationContext)?.canGoBack() ?? false;
  return (
    <SafeAreaView>
      {canGoBack ? <ScreenHeader /> : <ScreenHeader leftComponent={null} />}
      <Failure error={undefined} onRetry={onRetry} />
    </SafeAreaView>
  );
}
