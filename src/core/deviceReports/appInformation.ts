import { ClientType } from '@/common/constant/institution';
import {
  appName,
  fullVersion,
  getPhoneManufacturer,
  osDisplayName,
  osVersion,
  phoneModel,
  osName,
} from '@/core/appInfo';

export interface AppInformationRecord {
  email: string;
  institutionId: number;
  product: string;
  phoneModel: string;
  os: string;
  firebase: { appType: string; iidToken: string };
  extra: { source: string } & Record<string, unknown>;
  openNotice: boolean;
}

/** What the service wants to know about this device; the caller adds token and permission. */
export function getDefaultRecordAppInformationData(
  email: string,
  institutionId: number,
  source: string,
): AppInformationRecord {
  return {
    email,
    institutionId,
    product: `${appName}(${fullVersion})`,
    phoneModel: `${getPhoneManufacturer()} ${phoneModel}`,
    os: `${osDisplayName} ${osVersion}`,
    firebase: { appType: ClientType.ZT.toLowerCase(), iidToken: '' },
    extra: { source },
    openNotice: false,
  };
}

/** How this device introduces itself to the service's push registry. */
export const pushRegistration = {
  osType: osName,
  clientType: 'zt',
  information: JSON.stringify({ version: fullVersion, device: {} }),
};
