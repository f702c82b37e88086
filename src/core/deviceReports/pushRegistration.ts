import { fullVersion, osName } from '@/core/appInfo';

/** How this device introduces itself to the service's push registry. */
export const pushRegistration = {
  osType: osName,
  clientType: 'zt',
  information: JSON.stringify({ version: fullVersion, device: {} }),
};
