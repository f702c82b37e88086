import { useEffect } from 'react';
import { type BizLogRecord, initBizLog } from '@/common/bizLog';
import { ClientType } from '@/common/constant/institution';
import { getPhoneManufacturer, osDisplayName, osVersion, phoneModel } from '@/core/appInfo';
import { service } from '@/core/http';
import { store } from '@/core/store';

/** Who works where, at the moment of a record. */
interface BizLogBasicInfo {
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

/** Posts a record once: a log that timed out may have arrived all the same. */
export async function saveBizLog(record: BizLogBasicInfo & BizLogRecord): Promise<void> {
  const operation = 'startTime' in record ? 'startOperationLog' : 'endOperationLog';
  await service('businesslog').post(`operationLog/${operation}`, record, {
    params: { guid: record.guid },
    once: true,
  });
}

/** Gives the operation log its way to the service. */
export function useBizLogInit() {
  useEffect(() => initBizLog(getBizLogBasicInfo, saveBizLog), []);
}
