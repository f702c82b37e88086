import { ClientType } from '@/common/constant/institution';
import { getPhoneManufacturer, osDisplayName, osVersion, phoneModel } from '@/core/appInfo';
import { store } from '@/core/store';

/** Who works where, at the moment of a record. */
export interface BizLogBasicInfo {
  client: string;
  device: string;
  institutionId: number;
  operatorEmail: string;
}

export function getBizLogBasicInfo(): BizLogBasicInfo {
  const { institution, user } = store.getState().auth;
  return {
    client: ClientType.ZT,
    device: `${osDisplayName} ${osVersion}(${getPhoneManufacturer()} ${phoneModel})`,
    institutionId: institution?.id ?? 0,
    operatorEmail: user?.email ?? '',
  };
}
