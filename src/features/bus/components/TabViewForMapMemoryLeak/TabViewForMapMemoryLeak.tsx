import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { TabBar } from './TabBar';
import { TabScene } from './TabScene';
import type { ScenesState } from './types';

interface TabViewProps {
  navigationState: ScenesState;
  /** The caller decides whether the pressed tab becomes the active one. */
  onIndexChange: (index: number) => void;
  /** Off, the active scene has the whole room, and keeps its state when the bar comes later. */
  hasBar?: boolean;
}

/** Tabs that hold maps: all but the active one stand still, with what was typed and chosen there. */
export function TabViewForMapMemoryLeak({
  navigationState,
  onIndexChange,
  hasBar = true,
}: TabViewProps) {
  const { routes, index } = navigationState;
  const press = (pressed: number) => {
    const title = routes[pressed]?.title ?? '';
    crashReports.log(`Current tab: ${title}`);
    void analytics.logScreenView({ screen_name: title, screen_class: title });
    onIndexChange(pressed);
  };
  return (
    <>
      {hasBar && <TabBar index={index} onPress={press} routes={routes} />}
      <TabScene {...navigationState} />
    </>
  );
}
