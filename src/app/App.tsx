import { useEffect, useState } from 'react';
import { isIos } from '@/core/appInfo';
import { useOnAppStateChange } from '@/core/appState';
import { recordAppStart, writeFCMTestLog } from '@/core/deviceReports';
import { FetchClient } from '@/core/http';
import { logout } from '@/core/session';
import { crashReports } from '@/platform/crashReports';
import type { LaunchProperties } from '@/platform/launch/types';
import { push } from '@/platform/push';
import { AppCore } from './AppCore';

FetchClient.initialize(logout);

/** Draws nothing while iOS runs the app in the background for a push message. */
export function App({ isHeadless = false }: LaunchProperties) {
  const [shouldRenderUI, setShouldRenderUI] = useState(!isHeadless);

  useEffect(() => {
    if (shouldRenderUI) void recordAppStart();
    crashReports.log(`shouldRenderUI: ${shouldRenderUI}`);
    void writeFCMTestLog('shouldRenderUI:', shouldRenderUI);
  }, [shouldRenderUI]);

  useOnAppStateChange(async (state) => {
    if (isIos) {
      try {
        const isStillHeadless = await push.isHeadless();
        setShouldRenderUI(!isStillHeadless);
        void writeFCMTestLog('appState:', state, ', isHeadlessValue:', isStillHeadless);
      } catch (error) {
        setShouldRenderUI(true);
        void writeFCMTestLog('getIsHeadless() error:', String(error));
      }
    }
    crashReports.log(`appState: ${state}`);
  });

  return shouldRenderUI ? <AppCore /> : null;
}
