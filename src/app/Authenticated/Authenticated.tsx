import { useInstitutionLogForCrashlytics } from '@/core/crashReports';
import { useCollectAppInfo, useReportFCMToken } from '@/core/deviceReports';
import { useFCMHandleMessage } from '@/core/push';
import { getLockedStation } from '@/core/store';
import { usePrefetchContext } from '@/core/teacher';
import { BusFloatBall } from '@/features/bus/sharing/BusFloatBall';
import { ScreenStack } from '../ScreenStack';
import { routes } from './routes';

/** A device that is locked to a station starts there. */
const getFirstRoute = () => getLockedStation() ?? 'rootTabs';

/** Everything that a complete session shows, and what runs as long as it lasts. */
export function Authenticated() {
  usePrefetchContext();
  useReportFCMToken();
  useFCMHandleMessage();
  useCollectAppInfo();
  useInstitutionLogForCrashlytics();

  return (
    <>
      <ScreenStack routes={routes} getFirstRoute={getFirstRoute} />
      <BusFloatBall />
    </>
  );
}
