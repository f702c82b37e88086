import { isAndroid } from '@/core/appInfo';
import { foregroundService } from '@/platform/foregroundService';
import type { LastingNotification } from '@/platform/foregroundService/types';
import { network } from '@/platform/network';

const { isIgnoringBatteryOptimizations } = foregroundService;

/** Only Android tells. */
async function getNetworkStatus() {
  if (!isAndroid) return { isConnected: null, connectionType: null };
  const { isConnected, connectionType = null } = await network.fetch();
  return { isConnected, connectionType };
}

/** What keeps the app at work in the background, and what it depends on there. */
export function useForegroundService({
  title = '',
  content = '',
  deepLinkUrl = '',
}: Partial<LastingNotification> = {}) {
  return {
    startForegroundService: () => foregroundService.start({ title, content, deepLinkUrl }),
    stopForegroundService: foregroundService.stop,
    isIgnoringBatteryOptimizations,
    getNetworkStatus,
  };
}
